import { AppBottomSheet, AppText, type Theme, useStyledTheme } from 'design-system';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { t } from '#/texts/t';
import { SearchInput } from '#/widgets/SearchInput';
import { PickerRow } from '#/widgets/sheets/PickerRow';
import { useFocusOnceOpen } from '#/widgets/sheets/useFocusOnceOpen';
import { findInterests, type Interest } from './interests';

interface InterestsSearchSheetProps {
  visible: boolean;
  interests: readonly Interest[];
  selectedIds: ReadonlySet<number>;
  /** A change is being stored: the next has to wait. */
  isBusy: boolean;
  onToggle: (interest: Interest) => void;
  onClose: () => void;
}

/** Finds topics by name, and stays open while some are chosen. */
export function InterestsSearchSheet({
  visible,
  interests,
  selectedIds,
  isBusy,
  onToggle,
  onClose,
}: InterestsSearchSheetProps) {
  const styles = useStyledTheme(createInterestsSearchSheetStyles);
  const field = useRef<TextInput>(null);
  const [query, setQuery] = useState('');
  const results = findInterests(interests, query);

  useFocusOnceOpen(visible, () => field.current?.focus());

  useEffect(() => {
    if (visible) return () => setQuery('');
  }, [visible]);

  return (
    <AppBottomSheet
      visible={visible}
      label={t('profile.interestsSearchPlaceholder')}
      snapPoint="75%"
      onDropBackPress={onClose}
      fixedTop={
        <View style={styles.search}>
          <SearchInput
            inSheet
            inputRef={field}
            size="lg"
            value={query}
            placeholder={t('profile.interestsSearchPlaceholder')}
            onChangeText={setQuery}
          />
        </View>
      }
    >
      {results.length === 0 && query.trim() ? (
        <AppText textAlign="center" color="secondary" style={styles.nothing}>
          {t('profile.interestsSearchNoResult')}
        </AppText>
      ) : (
        <View style={styles.results}>
          {results.map((interest) => (
            <PickerRow
              key={interest.id}
              role="checkbox"
              title={interest.name}
              chosenColor="onBrandLight"
              numberOfLines={1}
              isChosen={selectedIds.has(interest.id)}
              disabled={isBusy}
              onPress={() => onToggle(interest)}
            />
          ))}
        </View>
      )}
    </AppBottomSheet>
  );
}

const createInterestsSearchSheetStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    search: { paddingHorizontal: spacing.sds_16, paddingTop: spacing.sds_8 },
    results: { gap: spacing.sds_4 },
    nothing: { marginTop: spacing.sds_24 },
  });
