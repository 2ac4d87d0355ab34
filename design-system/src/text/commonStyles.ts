import { StyleSheet, type ViewStyle } from 'react-native';

/** One style for each step, named after it: `mt4`, `mt6` … */
function steps<Prefix extends string, Step extends number>(
  prefix: Prefix,
  property: keyof ViewStyle,
  values: Step[],
) {
  const styles = values.map((value) => [prefix + value, { [property]: value }]);
  return Object.fromEntries(styles) as Record<`${Prefix}${Step}`, ViewStyle>;
}

export const commonStyles = StyleSheet.create({
  flex1: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center' },
  ...steps('ph', 'paddingHorizontal', [0, 4, 6, 8, 10, 12, 16, 20, 24]),
  ...steps('mh', 'marginHorizontal', [4, 6, 8, 10, 12, 16, 20, 24]),
  ...steps('mv', 'marginVertical', [4, 6, 8, 10, 12, 16, 20, 24]),
  ...steps('mb', 'marginBottom', [4, 6, 8, 10, 12, 16, 20, 24]),
  ...steps('mt', 'marginTop', [4, 6, 8, 10, 12, 16, 20, 24]),
  ...steps('gap', 'gap', [2, 4, 6, 8, 10, 12, 14, 20]),
  scrollViewPaddingSmall: { paddingBottom: 10 },
  scrollViewPaddingMedium: { paddingBottom: 20 },
  scrollViewPaddingLarge: { paddingBottom: 30 },
  // Right, as every text of the app; a text is centred with `textAlign`.
  textCenter: { textAlign: 'right' },
  textRight: { textAlign: 'right' },
  textLeft: { textAlign: 'left' },
});
