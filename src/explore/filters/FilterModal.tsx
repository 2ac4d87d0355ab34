/*
 * Puts the filter page and its two pickers into one modal and ties them to the explore context.
 * Controls on the page read their values from that context and write each change straight back, so
 * there is no draft to confirm. Categories and instructors are chosen in pickers laid over the
 * page, which useFilterModal opens one at a time. Leaving the page by any of its ways runs the
 * search with what is set by then.
 */
import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet } from 'react-native';
import { useAuth } from '#/core/auth/useAuth';
import { t } from '#/texts/t';
import { FilterOptionsItem } from '#/widgets/FilterOptionsItem';
import { ScreenHeader } from '#/widgets/ScreenHeader';
import { SorvModal } from '#/widgets/SorvModal';
import { ExploreScreenContext, useExplore } from '../ExploreScreenContext';
import { costItems, productDurationItems, productTypeItems, publishItems } from '../exploreItems';
import { CategorySearch } from './CategorySearch';
import { CheckGroup } from './CheckGroup';
import { ChoiceGroup } from './ChoiceGroup';
import { FilterFooter } from './FilterFooter';
import { FilterList } from './FilterList';
import { FilterSwitch } from './FilterSwitch';
import { InstructorSearch } from './InstructorSearch';
import { useFilterModal } from './useFilterModal';

/** Everything that narrows a search for courses. What is set counts at once, and is searched for on leaving. */
export function FilterModal({ openCategoryFilter }: { openCategoryFilter?: boolean }) {
  // Read outside the modal and provided again inside it, so that the page and the pickers share
  // this value without relying on the modal to carry the context through.
  const explore = useExplore();
  // The modal shows while layers.sheet is 'filter'. Its close function only calls search(), so
  // hiding the modal depends on that sheet changing, not on any state held here.
  const { isVisible, close, picker, setPicker } = useFilterModal(openCategoryFilter);
  // Both pickers close through this. As picker is a single value, opening one can't leave the
  // other open, and null brings back the bare filter page.
  const closePicker = () => setPicker(null);

  return (
    <SorvModal visible={isVisible} animationType="slide" onRequestClose={close}>
      <ExploreScreenContext value={explore}>
        <FilterPage onClose={close} onPick={setPicker} />
        <CategorySearch visible={picker === 'categories'} onClose={closePicker} />
        <InstructorSearch visible={picker === 'instructors'} onClose={closePicker} />
      </ExploreScreenContext>
    </SorvModal>
  );
}

interface FilterPageProps {
  /**
   * Called by the header's back press and by the footer button; the modal's own close request runs
   * the same function. A new way out should use it too, or the changed filters won't be searched
   * for.
   */
  onClose: () => void;
  /**
   * The page can only ask for a picker. Null is left out of the type because closing is up to the
   * pickers.
   */
  onPick: (picker: 'categories' | 'instructors') => void;
}

function FilterPage({ onClose, onPick }: FilterPageProps) {
  const { isLoggedIn } = useAuth();
  const styles = useStyledTheme(createFilterModalStyles);
  const explore = useExplore();
  // handleAddFilter serves the filters that hold one value, such as cost, and takes the value with
  // its titles. handleToggleFilter serves those that hold several, and takes the item with its new
  // state: ticking a product type calls it with 'product_type', the item and true.
  const { filters, handleAddFilter, handleToggleFilter } = explore;
  // Decides the title, the button that deletes all, and the strip of chips together. With no
  // filters the title is plain and the other two are absent; with three it is given n = 3 and both
  // appear.
  const hasFilters = filters.length > 0;

  // Header and footer stand outside the ScrollView, so they stay in view while the groups scroll.
  // A group's defaultState is true when something in it is chosen: a list that isn't empty, or a
  // cost or publish status other than 'all'. The switch for bought courses is there only for
  // somebody logged in.
  return (
    <>
      <ScreenHeader
        title={hasFilters ? t('explore.filtersCount', { n: filters.length }) : t('explore.filters')}
        onBackPress={onClose}
        rightElement={
          hasFilters && (
            <AppButton
              title={t('explore.deleteFilters')}
              appearance="text"
              size="sm"
              onPress={explore.handleDeleteAllFilter}
            />
          )
        }
        style={styles.header}
      />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        {hasFilters && <FilterList />}
        <FilterSwitch
          label={t('explore.onlyWithCertificate')}
          showDivider
          value={explore.productCertificateType === 'with'}
          onValueChange={(isOn) =>
            handleAddFilter('certificate', isOn ? 'with' : 'without', [
              t('explore.withCertificate'),
            ])
          }
        />
        <FilterOptionsItem
          title={t('explore.relatedTopics')}
          onPress={() => onPick('categories')}
        />
        <FilterOptionsItem
          title={t('explore.productType')}
          defaultState={explore.productType.length > 0}
        >
          <CheckGroup
            data={productTypeItems}
            selectedIds={explore.productType}
            onChangeItem={(item, isTicked) => handleToggleFilter('product_type', item, isTicked)}
          />
        </FilterOptionsItem>
        <FilterOptionsItem
          title={t('explore.productDuration')}
          defaultState={explore.productDurationType.length > 0}
        >
          <CheckGroup
            data={productDurationItems}
            selectedIds={explore.productDurationType}
            onChangeItem={(item, isTicked) =>
              handleToggleFilter('product_duration_type', item, isTicked)
            }
          />
        </FilterOptionsItem>
        <FilterOptionsItem
          title={t('explore.productCost')}
          defaultState={explore.productCostType !== 'all'}
        >
          <ChoiceGroup
            data={costItems}
            value={explore.productCostType}
            onChange={({ id, title }) => handleAddFilter('cost', id, [title])}
          />
        </FilterOptionsItem>
        <FilterOptionsItem
          title={t('explore.publishStatus')}
          defaultState={explore.productPublishType !== 'all'}
        >
          <ChoiceGroup
            data={publishItems}
            value={explore.productPublishType}
            onChange={({ id, title }) => handleAddFilter('publish_status', id, [title])}
          />
        </FilterOptionsItem>
        <FilterOptionsItem title={t('explore.instructors')} onPress={() => onPick('instructors')} />
        {isLoggedIn && (
          <FilterSwitch
            label={t('explore.boughtType')}
            value={explore.productBoughtType === 'exclude'}
            onValueChange={(isOn) =>
              handleAddFilter('bought_type', isOn ? 'exclude' : 'include', [t('explore.include')])
            }
          />
        )}
      </ScrollView>
      <FilterFooter title={t('explore.showResults')} onPress={onClose} />
    </>
  );
}

/**
 * The side padding belongs to the scrolled content. FilterList cancels it with a horizontal margin
 * of -16 to reach the page's edges, so the two must be changed together.
 */
const createFilterModalStyles = ({ color, shadow, spacing }: Theme) =>
  StyleSheet.create({
    header: { ...shadow['shadow-primary-sm'], backgroundColor: color.bg.primary },
    content: { paddingHorizontal: spacing.sds_16, paddingBottom: spacing.sds_24 },
  });
