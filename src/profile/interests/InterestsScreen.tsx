import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { AppBadge } from '#/widgets/older-kit/AppBadge';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { useFootBar } from '#/widgets/useFootBar';
import type { Interest } from './interests';
import { useInterestsScreen } from './useInterestsScreen';

/** The older list of interests, saved as a whole; only a banner still opens it. */
export function InterestsScreen() {
  const styles = useStyledTheme(createInterestsScreenStyles);
  const footBar = useFootBar();
  const { interests, toggle, count, hasChanges, save, isBusy, request } = useInterestsScreen();

  if (request.failure) return <AwaitedContent {...request} />;

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <NativeAppText>{t('profile.favoriteSubjectDesc')}</NativeAppText>
        <View style={styles.badges}>
          {interests.map((interest) => (
            <InterestBadge key={interest.id} {...interest} onToggle={toggle} />
          ))}
        </View>
      </ScrollView>
      <View {...footBar} style={styles.footer}>
        <WideButton
          title={t('profile.saveFavorite', { n: count })}
          color="secondary"
          disabled={!hasChanges}
          inProgress={isBusy}
          onPress={save}
        />
      </View>
    </View>
  );
}

interface InterestBadgeProps extends Interest {
  isSelected: boolean;
  onToggle: (id: number) => void;
}

/** Drawn again by a press on its own alone: there may be many. */
const InterestBadge = memo(function InterestBadge({
  id,
  name,
  isSelected,
  onToggle,
}: InterestBadgeProps) {
  const look = isSelected ? selectedLook : unselectedLook;
  return <AppBadge title={name} {...look} onPress={() => onToggle(id)} />;
});

const selectedLook = {
  iconLeft: 'check',
  color: 'primary01',
  colorBorder: 'primary08',
  textColor: 'primary08',
} as const;

const unselectedLook = {
  iconLeft: 'plus',
  color: 'transparent',
  colorBorder: 'zinc04',
  textColor: 'zinc06',
  iconColor: 'zinc05',
} as const;

const createInterestsScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.background },
    content: { gap: spacing.sizeSpacing4, padding: spacing.sizeSpacing4 },
    badges: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: spacing.sizeSpacing2,
    },
    footer: { padding: spacing.sizeSpacing4 },
  });
