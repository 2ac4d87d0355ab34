/*
 * Shows a page with a search field, a list of instructors to tick and a button to confirm. The
 * typed text, the results and the picks live in useInstructorSearch, which this page only displays
 * and calls. The page is mounted only while visible, so each opening starts with an empty field
 * and with picks read anew from the chips.
 */
import { AppText } from 'design-system';
import { useRef } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { t } from '#/texts/t';
import { RecycledList } from '#/widgets/RecycledList';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { SearchInput } from '#/widgets/SearchInput';
import { SorvModal } from '#/widgets/SorvModal';
import { CheckRow } from './CheckRow';
import { FilterFooter } from './FilterFooter';
import { useInstructorSearch } from './useInstructorSearch';

interface InstructorSearchProps {
  visible: boolean;
  onClose: () => void;
}

/** Finds instructors by name, and picks any number of them. */
export const InstructorSearch = ({ visible, onClose }: InstructorSearchProps) =>
  visible && <InstructorPage onClose={onClose} />;

function InstructorPage({ onClose }: { onClose: () => void }) {
  // The hook gets onClose to call it after handing over the picks. The back press calls onClose
  // directly, and then the picks are dropped with the page.
  const picker = useInstructorSearch(onClose);
  const field = useRef<TextInput>(null);
  // The text for no results waits for showNoResults: while an answer is pending, or the text is
  // too short, the empty list stays blank.
  return (
    <SorvModal visible onRequestClose={onClose}>
      <ScreenHeader title={t('explore.instructorName')} onBackPress={onClose} />
      <SearchInput
        value={picker.searchValue}
        placeholder={t('explore.searchInstructor')}
        size="lg"
        loading={picker.showSpinner}
        onChangeText={picker.handleChangeSearch}
        inputRef={field}
        onClear={() => {
          picker.handleClearSearch();
          // Pressing the clear button may take the focus from the field; this gives it back, so
          // that writing can go on.
          field.current?.focus();
        }}
        style={styles.field}
      />
      <RecycledList
        query={picker.term}
        data={picker.instructors}
        extraData={picker.isPicked}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <CheckRow
            label={item.full_name ?? ''}
            checked={picker.isPicked(item.id)}
            onValueChange={(isTicked) => picker.handleChangeInstructor(item, isTicked)}
          />
        )}
        ListEmptyComponent={
          picker.showNoResults ? (
            <AppText color="secondary" textAlign="center" style={styles.nothing}>
              {t('explore.instructorNotFound')}
            </AppText>
          ) : undefined
        }
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="on-drag"
      />
      <FilterFooter title={t('login.actionButton')} onPress={picker.handleSubmit} />
    </SorvModal>
  );
}

const styles = StyleSheet.create({
  field: { margin: 16 },
  nothing: { padding: 24 },
});
