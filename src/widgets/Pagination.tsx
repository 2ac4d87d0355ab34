/*
 * Draws a row of page numbers between two arrow buttons and reports the page that was asked for.
 * It keeps no page of its own: a press only calls `onPageChange`, and the row changes once the
 * owner passes a new `currentPage`. The numbers and the gaps between them come from `pageItems`,
 * while one `size` picks the text, icon and box measures together. Rows run in reverse, so the
 * first page and the way back stand at the right.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/t';
import { pageItems } from './pageItems';

interface PaginationProps {
  /** From 1. */
  currentPage: number;
  /**
   * With one page or none, nothing is drawn at all.
   */
  totalPages: number;
  onPageChange: (page: number) => void;
  size?: keyof typeof sizes;
  /** Names the two arrows. */
  showLabel?: boolean;
  /**
   * Handed to `pageItems` as it is, also when left out.
   */
  maxVisiblePages?: number;
  /**
   * Read out by screen readers even when `showLabel` is false and the text isn't drawn.
   */
  prevBtnText?: string;
  nextBtnText?: string;
  style?: StyleProp<ViewStyle>;
}

/**
 * `page` is the height and least width of a number's button, `ellipsis` the size of the dots'
 * icon, `gap` the least width of the box around it, and `arrow` the side of an arrow button
 * without a label. `as const` keeps `text` and `radius` literal, so that they fit the text
 * variants and the keys of the theme's radii.
 */
const sizes = {
  sm: { page: 28, radius: 'rounded6', text: 'Body_sm', ellipsis: 16, gap: 16, arrow: 32 },
  md: { page: 36, radius: 'rounded4', text: 'Body_md', ellipsis: 16, gap: 20, arrow: 40 },
  lg: { page: 36, radius: 'rounded4', text: 'Body_md', ellipsis: 20, gap: 20, arrow: 40 },
} as const;

/** The page selector under a numbered list; the list owns the page. */
export function Pagination({
  currentPage,
  totalPages,
  onPageChange,
  size = 'sm',
  showLabel = true,
  maxVisiblePages,
  prevBtnText = t('common.previous'),
  nextBtnText = t('common.next'),
  style,
}: PaginationProps) {
  // The hook has to run before the early return below, as hooks must be called in the same order
  // at every render, even when `totalPages` later grows from 1 to 2.
  const styles = useStyledTheme((theme) => createPaginationStyles(theme, showLabel, size));
  if (totalPages <= 1) return null;

  return (
    <View style={[styles.selector, style]}>
      <ArrowButton
        icon="ArrowRight2"
        label={prevBtnText}
        isLabelled={showLabel}
        disabled={currentPage <= 1}
        style={styles.previous}
        onPress={() => onPageChange(currentPage - 1)}
      />
      <View style={styles.pages}>
        {pageItems(currentPage, totalPages, maxVisiblePages).map((item) =>
          typeof item === 'number' ? (
            <TouchableOpacity
              key={item}
              role="button"
              aria-selected={item === currentPage}
              disabled={item === currentPage}
              activeOpacity={0.7}
              hitSlop={VERTICAL_SLOP}
              onPress={() => onPageChange(item)}
              style={[styles.page, item === currentPage && styles.currentPage]}
            >
              <AppText
                variant={sizes[size].text}
                color={item === currentPage ? 'brand' : 'primary'}
                textAlign="center"
              >
                {item}
              </AppText>
            </TouchableOpacity>
          ) : (
            <View key={item} style={styles.ellipsis}>
              <Icon name="InfoMenu" size={sizes[size].ellipsis} color="tertiary" />
            </View>
          ),
        )}
      </View>
      <ArrowButton
        icon="ArrowLeft2"
        label={nextBtnText}
        isLabelled={showLabel}
        disabled={currentPage >= totalPages}
        style={styles.next}
        onPress={() => onPageChange(currentPage + 1)}
      />
    </View>
  );
}

interface ArrowButtonProps {
  icon: 'ArrowLeft2' | 'ArrowRight2';
  label: string;
  isLabelled: boolean;
  disabled: boolean;
  style: ViewStyle;
  onPress: () => void;
}

/**
 * An arrow and, if wanted, its label. The owner's bounds arrive as `disabled`: on page 1 of 5 the
 * way back can't be pressed, so page 0 is never asked for, and on page 5 the same holds for page
 * 6.
 */
function ArrowButton({ icon, label, isLabelled, disabled, style, onPress }: ArrowButtonProps) {
  // Counts only while the button can be pressed; a disabled one takes the `disable` colour for
  // both icon and label.
  const enabledColor = isLabelled ? 'brand' : 'secondary';
  return (
    <TouchableOpacity
      role="button"
      aria-label={label}
      disabled={disabled}
      activeOpacity={0.7}
      hitSlop={VERTICAL_SLOP}
      onPress={onPress}
      style={style}
    >
      <Icon name={icon} size={20} color={disabled ? 'disable' : enabledColor} />
      {isLabelled && (
        <AppText variant="Body_sm" color={disabled ? 'disable' : 'brand'}>
          {label}
        </AppText>
      )}
    </TouchableOpacity>
  );
}

/** The buttons are small and stand side by side. */
const VERTICAL_SLOP = { top: 8, bottom: 8 };

function createPaginationStyles(
  { color, radius, spacing }: Theme,
  showLabel: boolean,
  size: keyof typeof sizes,
) {
  // `radius` is renamed because the theme's own `radius` is in scope, and `corner` is the key
  // looked up in it.
  const { page, radius: corner, gap, arrow } = sizes[size];
  const button: ViewStyle = { alignItems: 'center', justifyContent: 'center' };
  // Spreading `false` adds nothing, so a labelled arrow grows with its text, while a bare one
  // becomes a square, 32 by 32 for `sm`.
  const arrowButton: ViewStyle = {
    ...button,
    gap: spacing.sds_2,
    ...(!showLabel && { width: arrow, height: arrow }),
  };

  // `previous` and `next` run in opposite directions although both draw the icon first: this puts
  // each arrow at the outer end of the selector, with its label on the inside.
  return StyleSheet.create({
    selector: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_6,
      maxWidth: '100%',
    },
    pages: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_2 },
    page: {
      ...button,
      minWidth: page,
      height: page,
      paddingHorizontal: spacing.sds_2,
      borderRadius: radius[corner],
    },
    currentPage: { backgroundColor: color.bg.brandLight },
    ellipsis: { ...button, minWidth: gap },
    previous: { ...arrowButton, flexDirection: 'row-reverse' },
    next: { ...arrowButton, flexDirection: 'row' },
  });
}
