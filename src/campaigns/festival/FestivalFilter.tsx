/*
 * Draws the row that sums up a list of results: how many there are, of which category, and a badge
 * naming their order. It neither filters nor sorts; a press on the badge only calls onTap, and a
 * changed order comes back through the props.
 */
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { AppBadge } from '#/widgets/older-kit/AppBadge';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme, useTheme } from '#/widgets/older-kit/theme/useTheme';
import type { FestivalCategory, FestivalSort } from './festivalApi';

interface FestivalFilterProps {
  resultCount: number;
  /**
   * One without an id stands for no particular category and leaves out the second line. Only
   * undefined counts as missing, so an id of 0 would still show the name.
   */
  category: FestivalCategory;
  /**
   * Any order other than popularity is labelled as newest.
   */
  sort: FestivalSort;
  onTap: () => void;
}

/** How many courses were found, and in which order they stand. */
export function FestivalFilter({ resultCount, category, sort, onTap }: FestivalFilterProps) {
  const styles = useStyledTheme(createFilterItemStyles);
  // The badge takes names of colours instead of a style, so the theme's name is needed beside the
  // styles.
  const { name } = useTheme();
  return (
    <View style={styles.row}>
      <View>
        <NativeAppText variant="Caption01" forcePersianNumbers style={styles.count}>
          {resultCount} {t('common.result')}
        </NativeAppText>
        {category.id !== undefined && (
          <NativeAppText variant="Caption01" forcePersianNumbers style={styles.category}>
            {t('common.relatedTo')} {category.name}
          </NativeAppText>
        )}
      </View>
      <AppBadge
        title={t(sort === 'popularity' ? 'explore.moreView' : 'explore.newest')}
        color="transparent"
        colorBorder="zinc04"
        textColor={name === 'light' ? 'zinc07' : 'gray04'}
        iconRight="arrow-up-arrow-down"
        onPress={onTap}
      />
    </View>
  );
}

const createFilterItemStyles = ({ color }: AppTheme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      paddingVertical: 16,
      paddingHorizontal: 24,
    },
    count: { color: color.text.dark },
    category: { color: color.text.body },
  });
