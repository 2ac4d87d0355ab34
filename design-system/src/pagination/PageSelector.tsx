/*
 * Draws page buttons between two arrows and reports presses through `onPageChange`. It keeps no
 * page of its own, so the row moves on only when the owner passes a new `currentPage`. `pageItems`
 * decides what stands in the row: its numbers become buttons, and anything else becomes an
 * ellipsis icon. The measures shape the stylesheet, except for the text variant and the icon size,
 * which go straight to their elements.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Icon from '../icon/Icon';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';
import type { TextVariant } from '../theme/typography';
import { pageItems } from './pageItems';

export interface PageSelectorMeasures {
  /** The least width and height of a page's button. */
  page: number;
  /**
   * Shows on the current page alone, as no other button has a background.
   */
  corner: number;
  text: TextVariant;
  /**
   * The size of the icon, not of the box around it.
   */
  ellipsis: number;
  /** The least width of the place where pages are left out. */
  ellipsisBox: number;
  /** An arrow without its label stands in a square of this size. */
  arrow: number;
  /**
   * Between the arrows and the block of pages.
   */
  gap: number;
  /**
   * Between neighbours within the block of pages.
   */
  pageGap: number;
}

export interface PageSelectorProps {
  /** From 1. */
  currentPage: number;
  totalPages: number;
  /**
   * Gets the number pressed, or the current page plus or minus 1 from an arrow. The current page's
   * own button is disabled.
   */
  onPageChange: (page: number) => void;
  prevBtnText?: string;
  nextBtnText?: string;
  /** Writes the two texts beside their arrows. */
  showLabel?: boolean;
  /**
   * Goes to `pageItems` as it is, also when undefined.
   */
  maxVisiblePages?: number;
  style?: StyleProp<ViewStyle>;
}

/** What the page selectors of both kits share. The list owns the page. */
export function PageSelector({
  currentPage,
  totalPages,
  onPageChange,
  prevBtnText,
  nextBtnText,
  showLabel = true,
  maxVisiblePages,
  style,
  measures,
}: PageSelectorProps & { measures: PageSelectorMeasures }) {
  const styles = useStyledTheme((theme) => createPageSelectorStyles(theme, measures));

  // The label names the arrow for screen readers even when `showLabel` is false; without a text
  // the button has no name.
  const arrow = (step: -1 | 1, label?: string) => {
    const isBack = step === -1;
    // Compares by range, so a page beyond the end can still lead back: on page 7 of 5 the next
    // arrow is disabled, while the previous one asks for 6.
    const isDisabled = isBack ? currentPage <= 1 : currentPage >= totalPages;
    const color = showLabel ? 'brand' : 'secondary';
    return (
      <TouchableOpacity
        accessibilityRole="button"
        aria-label={label}
        disabled={isDisabled}
        activeOpacity={0.7}
        hitSlop={VERTICAL_SLOP}
        onPress={() => onPageChange(currentPage + step)}
        style={[showLabel ? styles.labelledArrow : styles.arrow, isBack && styles.previous]}
      >
        <Icon
          name={isBack ? 'ArrowRight2' : 'ArrowLeft2'}
          size={20}
          color={isDisabled ? 'disable' : color}
        />
        {showLabel && (
          <AppText variant="Body_sm" color={isDisabled ? 'disable' : color}>
            {label}
          </AppText>
        )}
      </TouchableOpacity>
    );
  };

  // The rows are reversed: in a left-to-right layout the previous arrow stands at the right end,
  // with the first item beside it.
  return (
    <View style={[styles.selector, style]}>
      {arrow(-1, prevBtnText)}
      <View style={styles.pages}>
        {pageItems(currentPage, totalPages, maxVisiblePages).map((item) =>
          typeof item === 'number' ? (
            <TouchableOpacity
              key={item}
              accessibilityRole="button"
              aria-current={item === currentPage ? 'page' : undefined}
              accessibilityState={{ selected: item === currentPage }}
              disabled={item === currentPage}
              activeOpacity={0.7}
              hitSlop={VERTICAL_SLOP}
              onPress={() => onPageChange(item)}
              style={[styles.page, item === currentPage && styles.currentPage]}
            >
              <AppText
                variant={measures.text}
                color={item === currentPage ? 'brand' : 'primary'}
                textAlign="center"
              >
                {item}
              </AppText>
            </TouchableOpacity>
          ) : (
            <View key={item} style={styles.ellipsis}>
              <Icon name="InfoMenu" size={measures.ellipsis} color="tertiary" />
            </View>
          ),
        )}
      </View>
      {arrow(1, nextBtnText)}
    </View>
  );
}

/** The buttons are small and stand side by side. */
const VERTICAL_SLOP = { top: 8, bottom: 8 };

function createPageSelectorStyles(
  { color, spacing }: Theme,
  { page, corner, ellipsisBox, arrow, gap, pageGap }: PageSelectorMeasures,
) {
  const centred: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
  // The icon comes first in both arrows. `previous` reverses its row, so each icon stands on the
  // outer side and each label faces the pages.
  const labelledArrow: ViewStyle = { ...centred, flexDirection: 'row', gap: spacing.sds_2 };

  return StyleSheet.create({
    selector: { ...centred, flexDirection: 'row-reverse', gap, maxWidth: '100%' },
    pages: { flexDirection: 'row-reverse', alignItems: 'center', gap: pageGap },
    page: {
      ...centred,
      minWidth: page,
      minHeight: page,
      paddingHorizontal: spacing.sds_2,
      borderRadius: corner,
    },
    currentPage: { backgroundColor: color.bg.brandLight },
    ellipsis: { ...centred, minWidth: ellipsisBox },
    labelledArrow,
    arrow: { ...labelledArrow, width: arrow, height: arrow },
    previous: { flexDirection: 'row-reverse' },
  });
}
