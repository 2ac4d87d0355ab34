import { AppText, type Theme, useStyledTheme } from 'design-system';
import { memo } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { FieldButton } from '#/widgets/FieldButton';
import { SearchInput } from '#/widgets/SearchInput';
import { EmptyInterests } from './EmptyInterests';
import { InterestChip } from './InterestChip';
import { InterestsSearchSheet } from './InterestsSearchSheet';
import type { Interest } from './interests';
import { useInterestsTab } from './useInterestsTab';

/** The topics of the platform, those that the user chose first. */
export function InterestsTab() {
  const styles = useStyledTheme(createInterestsTabStyles);
  const tab = useInterestsTab();

  if (tab.showEmpty) return <EmptyInterests onAddPress={tab.onAddPress} />;
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppText variant="Title_lg">{t('profile.interestsQuestion')}</AppText>
        <View style={styles.chips}>
          {tab.displayInterests.map((interest) => (
            <InterestToggle
              key={interest.id}
              interest={interest}
              selected={tab.selectedIds.has(interest.id)}
              loading={interest.id === tab.pendingId}
              onToggle={tab.onToggleInterest}
            />
          ))}
        </View>
      </ScrollView>
      <FieldButton
        label={t('profile.interestsSearchPlaceholder')}
        onPress={tab.onOpenSearch}
        style={styles.search}
      >
        <SearchInput
          size="lg"
          editable={false}
          tabIndex={-1}
          placeholder={t('profile.interestsSearchPlaceholder')}
        />
      </FieldButton>
      <InterestsSearchSheet
        visible={tab.searchVisible}
        interests={tab.interests}
        selectedIds={tab.selectedIds}
        isBusy={tab.pendingId !== null}
        onToggle={tab.onToggleInterest}
        onClose={tab.onCloseSearch}
      />
    </View>
  );
}

interface InterestToggleProps {
  interest: Interest;
  selected: boolean;
  loading: boolean;
  onToggle: (interest: Interest) => void;
}

/** Drawn again by a press on its own alone: there may be many. */
const InterestToggle = memo(function InterestToggle({
  interest,
  onToggle,
  ...state
}: InterestToggleProps) {
  return <InterestChip label={interest.name} onPress={() => onToggle(interest)} {...state} />;
});

const createInterestsTabStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1, backgroundColor: color.bg.primary },
    content: { gap: spacing.sds_16, padding: spacing.sds_16 },
    chips: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'flex-end',
      gap: spacing.sds_8,
    },
    search: {
      padding: spacing.sds_16,
      borderTopWidth: 1,
      borderColor: color.border.divider,
    },
  });
