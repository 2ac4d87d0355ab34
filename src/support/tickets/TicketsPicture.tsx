/*
 * Draws an envelope with a speech bubble over its corner, on a round ground, in the theme's
 * colours.
 */
import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** An empty letter box: nothing was asked yet. */
export function TicketsPicture() {
  const { bg, icon, border } = useTheme().color;
  // Later shapes cover earlier ones, so the bubble must follow the envelope. The last path draws
  // three dots as strokes 0.1 long and 9 wide, starting at x 172, 187 and 202.
  return (
    <Drawing width={288} height={217}>
      <Circle cx={144} cy={108} r={96} fill={bg.brandLight} />
      <Rect x={72} y={62} width={124} height={86} rx={14} fill={bg.primary} />
      <Path
        d="m80 74 54 40 54-40"
        stroke={border.brandLight}
        strokeWidth={8}
        strokeLinejoin="miter"
      />
      <Path
        d="M162 116h50a14 14 0 0 1 14 14v26a14 14 0 0 1-14 14h-4v18l-20-18h-26a14 14 0 0 1-14-14v-26a14 14 0 0 1 14-14"
        fill={icon.brand}
      />
      <Path d="M172 143h.1m14.9 0h.1m14.9 0h.1" stroke={bg.primary} strokeWidth={9} />
    </Drawing>
  );
}
