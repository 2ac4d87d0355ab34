/*
 * Offers two tabs that set which kind of thing is searched for. The active tab is derived from
 * searchType in the explore context, so both can't be active at once. Other parts follow the same
 * value: FilterBar offers filters only for 'product'.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { useExplore } from '../ExploreScreenContext';

/** Chooses between courses and learning paths. */
export function SearchType() {
  const { searchType, setSearchType } = useExplore();
  return (
    <View role="tablist" style={styles.row}>
      <SearchTypeButton
        title={t('common.tutorials')}
        isActive={searchType === 'product'}
        onClick={() => setSearchType('product')}
      />
      <SearchTypeButton
        title={t('common.tutorialPackages')}
        isActive={searchType === 'landing'}
        onClick={() => setSearchType('landing')}
      />
    </View>
  );
}

interface SearchTypeButtonProps {
  title: string;
  /**
   * Sets the colours and also aria-selected, so that a screen reader learns of the choice as well.
   */
  isActive: boolean;
  onClick: () => void;
}

function SearchTypeButton({ title, isActive, onClick }: SearchTypeButtonProps) {
  const buttonStyles = useStyledTheme(createSearchTypeButtonStyles);
  // Later styles win in the array, so active must come after button to replace its background.
  // When the tab isn't active the entry is false, which React Native ignores.
  return (
    <Pressable
      role="tab"
      aria-selected={isActive}
      onPress={onClick}
      style={[buttonStyles.button, isActive && buttonStyles.active]}
    >
      <AppText color={isActive ? 'onBrand' : 'primary'} textAlign="center">
        {title}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', gap: 8, paddingHorizontal: 16, paddingBottom: 12 },
});

/**
 * With flex 1 on each button the two share the row equally, however long their titles are.
 */
const createSearchTypeButtonStyles = ({ color, radius }: Theme) =>
  StyleSheet.create({
    button: {
      flex: 1,
      height: 40,
      justifyContent: 'center',
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.tertiary,
    },
    active: { backgroundColor: color.bg.brand },
  });
