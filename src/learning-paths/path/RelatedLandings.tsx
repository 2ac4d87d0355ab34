/*
 * Lists related landings under a title, with placeholder rows while they load and nothing at all
 * when there are none. The caller owns the data and the loading flag; each landing is handed on to
 * a LandingItem.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductHorizontalItemLoader } from '#/catalogue/cards/ProductHorizontalItemLoader';
import { createLoaderItems } from '#/core/product/placeholderItems';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import type { Landing } from './howToLearnApi';
import { LandingItem } from './LandingItem';

interface RelatedLandingsProps {
  title: string;
  landings: readonly Landing[];
  isLoading: boolean;
  /** Of the list, once it is there. */
  style?: StyleProp<ViewStyle>;
}

/** The learning paths beside the one that is open. */
export function RelatedLandings({ title, landings, isLoading, style }: RelatedLandingsProps) {
  const styles = useStyledTheme(createRelatedLandingsStyles);
  // Has to come before the test for an empty list: `useHowToLearn` gives an empty array until the
  // reply is there, so the other order would show nothing in place of the placeholders.
  if (isLoading) {
    return (
      <View style={styles.list}>
        {createLoaderItems(5).map(({ id }) => (
          <ProductHorizontalItemLoader key={id} />
        ))}
      </View>
    );
  }
  // Leaves out the padded box and the title too, so no heading stands over an empty list.
  if (landings.length === 0) return null;
  return (
    <View style={[styles.list, style]}>
      <NativeAppText variant="ButtonText" color="onBackground">
        {title}
      </NativeAppText>
      {landings.map((one) => (
        <LandingItem key={one.id} landing={one} />
      ))}
    </View>
  );
}

const createRelatedLandingsStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    list: {
      gap: spacing.sizeSpacing4,
      padding: spacing.sizeSpacing4,
      backgroundColor: color.lightBG,
    },
  });
