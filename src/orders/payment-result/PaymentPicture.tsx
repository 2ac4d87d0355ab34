/*
 * Draws a receipt with a round badge on its corner. The verdict picks a row of ANSWERS: its hue
 * then selects the theme's colours for the disc behind, the receipt's edge, the badge and the
 * sparks around, and its sign is the path drawn on the badge.
 */
import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import type { Verdict } from './getPaymentVerdict';

interface PaymentPictureProps {
  verdict: Verdict;
  size?: number;
}

/** The colour of the answer, and its sign: a tick, a cross or the hands of a clock. */
const ANSWERS = {
  paid: { hue: 'success', sign: 'm100 113 7 7 13-14' },
  unpaid: { hue: 'danger', sign: 'm102 104 16 16M118 104l-16 16' },
  unknown: { hue: 'warning', sign: 'M110 100v13l9 5' },
} as const;

/** A receipt with the bank's answer on it. */
export function PaymentPicture({ verdict, size = 160 }: PaymentPictureProps) {
  const { bg, border, icon } = useTheme().color;
  // For 'paid' the hue 'success' leads to bg.successLight and icon.success, so a new hue needs a
  // colour in both places.
  const { hue, sign } = ANSWERS[verdict];
  // All shapes are placed on a grid of 160 by 160, whatever the size: at 80 they are drawn at half
  // scale. Later shapes cover earlier ones, so the sign has to follow its badge.
  return (
    <Drawing width={size} height={size} viewBox="0 0 160 160">
      <Circle cx={80} cy={80} r={70} fill={bg[`${hue}Light`]} />
      <Path
        d="M46 34a8 8 0 0 1 8-8h52a8 8 0 0 1 8 8v84l-11.3-8-11.4 8-11.3-8-11.3 8-11.4-8-11.3 8Z"
        fill={bg.primary}
        stroke={icon[hue]}
        strokeWidth={4}
      />
      <Path d="M98 46H76M98 60H62M98 74H70" stroke={border.hover} strokeWidth={5} />
      <Circle cx={110} cy={112} r={23} fill={icon[hue]} stroke={bg.primary} strokeWidth={5} />
      <Path d={sign} stroke={icon.alwaysWhite} strokeWidth={5} />
      <Path
        d="M22 58h10M27 53v10M132 40h8M136 36v8M30 116h6M33 113v6"
        stroke={icon[hue]}
        strokeWidth={3}
        opacity={0.5}
      />
    </Drawing>
  );
}
