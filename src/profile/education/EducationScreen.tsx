import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import { BottomSheetLayout } from '#/widgets/older-kit/sheets/BottomSheetLayout';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme, useTheme } from '#/widgets/older-kit/theme/useTheme';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { PageSpinner } from '#/widgets/PageSpinner';
import { EducationCard } from './EducationCard';
import { EducationPicture } from './EducationPicture';
import { useEducationScreen } from './useEducationScreen';

/** Where the user has studied. */
export function EducationScreen() {
  const styles = useStyledTheme(createEducationScreenStyles);
  const education = useEducationScreen();

  return (
    <View style={styles.screen}>
      <AppHeader
        back
        options={{ headerTitle: t('profile.education') }}
        leftComponent={() => <AddControl onPress={education.add} />}
      />
      {education.request.failure ? (
        <AwaitedContent {...education.request} />
      ) : education.isLoading ? (
        <PageSpinner />
      ) : education.entries.length > 0 ? (
        <ScrollView contentContainerStyle={styles.cards}>
          {education.entries.map((entry, index) => (
            <EducationCard
              key={`${index} ${entry.field}`}
              data={entry}
              degreeData={education.degreeList}
              educationData={education.educationsList}
              onMorePress={education.open}
            />
          ))}
        </ScrollView>
      ) : (
        <PagePlaceholder image={<EducationPicture />} title={t('profile.emptyEducationTitle')} />
      )}
      <BottomSheetLayout
        visible={education.opened !== null}
        label={t('profile.options')}
        onDropBackPress={education.close}
      >
        <View style={styles.actions}>
          <AppButton
            title={t('profile.editEducation')}
            iconRight="pen"
            color="secondary"
            variant="text"
            width="full"
            onPress={education.edit}
          />
          <AppButton
            title={t('profile.removeEducation')}
            iconRight="trash-can"
            color="error"
            variant="text"
            width="full"
            inProgress={education.isRemoving}
            onPress={education.remove}
          />
        </View>
      </BottomSheetLayout>
    </View>
  );
}

function AddControl({ onPress }: { onPress: () => void }) {
  const styles = useStyledTheme(createEducationScreenStyles);
  const { primary } = useTheme().color.text;
  return (
    <Pressable role="button" hitSlop={12} onPress={onPress} style={styles.add}>
      <Icon name="plus" size={14} color={primary} />
      <NativeAppText color={primary}>{t('profile.add')}</NativeAppText>
    </Pressable>
  );
}

const createEducationScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    add: { flexDirection: 'row', alignItems: 'center', gap: spacing.sizeSpacing1 },
    cards: { gap: spacing.sizeSpacing3, padding: spacing.sizeSpacing4 },
    actions: { gap: spacing.sizeSpacing4 },
  });
