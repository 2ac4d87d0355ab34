/*
 * Shows a modal with two steps: the top-level categories, then the subjects of the opened one with
 * boxes to tick. Whether `selectedCategory` is set decides which step is drawn. The ticks and the
 * moves between steps are left to useCategorySearch, whose handlers are wired to the rows, the
 * header and the footer here.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/t';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { SorvModal } from '#/widgets/SorvModal';
import { ParentCategoryList } from '../categories/ParentCategoryList';
import { CheckRow } from './CheckRow';
import { FilterFooter } from './FilterFooter';
import { useCategorySearch } from './useCategorySearch';

interface CategorySearchProps {
  visible: boolean;
  onClose: () => void;
}

/** Picks subjects of one category. */
export function CategorySearch({ visible, onClose }: CategorySearchProps) {
  const picker = useCategorySearch(visible, onClose);
  // Without a category the header falls back to the general title and there is no footer, so
  // submitting is possible only from the subjects.
  const { selectedCategory } = picker;

  // The header's back button goes through handleClickBack, while the modal's own request to close
  // calls onClose directly.
  return (
    <SorvModal visible={visible} onRequestClose={onClose}>
      <ScreenHeader
        title={selectedCategory?.name ?? t('common.categories')}
        onBackPress={picker.handleClickBack}
      />
      {selectedCategory ? (
        <>
          <ScrollView contentContainerStyle={styles.list}>
            <CheckRow
              label={t('explore.allTutorialsWithName', { name: selectedCategory.name ?? '' })}
              checked={picker.isAllTicked}
              onValueChange={picker.tickAll}
            />
            {picker.subjects.map((subject) => (
              <CheckRow
                key={subject.id}
                label={subject.title}
                checked={picker.isTicked(subject.id)}
                onValueChange={(isTicked) => picker.tickSubject(subject, isTicked)}
              />
            ))}
          </ScrollView>
          <FilterFooter title={t('login.actionButton')} onPress={picker.handleSubmit} />
        </>
      ) : (
        <ParentCategoryList onPress={({ id }) => picker.openCategory(id)} />
      )}
    </SorvModal>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 8 },
});
