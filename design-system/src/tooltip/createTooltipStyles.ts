import { StyleSheet } from 'react-native';
import type { Theme } from '../theme/theme';

const ARROW = 8;

/** The bubble of `Tooltip` and of a button group's hints, with an arrow for each side that it may stand on. */
export function createTooltipStyles(theme: Theme, maxWidth: number) {
  const { color, spacing, radius, shadow } = theme;
  const bubble = color.bg.inversePrimary;
  const centredAcross = { left: '50%', marginLeft: -ARROW } as const;
  const centredDown = { top: '50%', marginTop: -ARROW } as const;

  return StyleSheet.create({
    overlay: { ...StyleSheet.absoluteFill, backgroundColor: 'transparent' },
    container: {
      position: 'absolute',
      maxWidth,
      paddingVertical: spacing.sds_4,
      paddingHorizontal: spacing.sds_8,
      backgroundColor: bubble,
      borderRadius: radius.rounded8,
      ...shadow['shadow-primary-lg'],
    },
    // A triangle: of a box without a size only the borders are left, and three of them are clear.
    arrow: {
      position: 'absolute',
      width: 0,
      height: 0,
      borderWidth: ARROW,
      borderColor: 'transparent',
    },
    arrowTop: { ...centredAcross, bottom: -2 * ARROW, borderTopColor: bubble },
    arrowBottom: { ...centredAcross, top: -2 * ARROW, borderBottomColor: bubble },
    arrowLeft: { ...centredDown, right: -2 * ARROW, borderLeftColor: bubble },
    arrowRight: { ...centredDown, left: -2 * ARROW, borderRightColor: bubble },
    header: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: 6,
      marginBottom: spacing.sds_4,
    },
    descriptionContainer: { marginBottom: spacing.sds_4 },
    actionsContainer: { flexDirection: 'row', gap: spacing.sds_8 },
    actionButton: { flexGrow: 0, minWidth: 80 },
  });
}
