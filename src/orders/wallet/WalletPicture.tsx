/*
 * Draws a wallet as layered SVG shapes in theme colours, on a canvas of 220 by 180. Later shapes
 * paint over earlier ones: a pale disc, the coins if any, the wallet's flap, body and clasp, and
 * last a round badge. The event adds either the coins or the badge, and without one the plain
 * wallet is drawn.
 */
import { useTheme } from 'design-system';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

interface WalletPictureProps {
  /** What happens to the wallet: coins fall into it, or the bank has answered. */
  event?: 'coins' | 'success' | 'failure';
}

/**
 * The order of the shapes matters. The lower coin reaches down to y 56 while the flap's edge is
 * near y 54 there, so the flap must come after the coins to cover them.
 */
export function WalletPicture({ event }: WalletPictureProps) {
  const { color, palette } = useTheme();
  const { bg, border, icon } = color;
  return (
    <Drawing width={220} height={180}>
      <Circle cx={110} cy={94} r={78} fill={bg.brandLight} />
      {event === 'coins' && (
        <G fill={palette.yellow_400} stroke={palette.yellow_600} strokeWidth={3}>
          <Circle cx={92} cy={26} r={12} />
          <Circle cx={124} cy={44} r={12} />
          <Circle cx={92} cy={26} r={5} strokeWidth={2} />
          <Circle cx={124} cy={44} r={5} strokeWidth={2} />
        </G>
      )}
      <Path d="m66 72 66-20a8 8 0 0 1 10 6l4 14Z" fill={border.brandLight} />
      <Rect x={54} y={70} width={112} height={76} rx={12} fill={icon.brand} />
      <Path d="M66 82h56" stroke={border.brandLight} strokeWidth={4} opacity={0.6} />
      <Path
        d="M172 94h-32a14 14 0 0 0 0 28h32a4 4 0 0 0 4-4V98a4 4 0 0 0-4-4Z"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={4}
      />
      <Circle cx={142} cy={108} r={5} fill={icon.brand} />
      {(event === 'success' || event === 'failure') && (
        <G strokeWidth={5}>
          <Circle
            cx={66}
            cy={138}
            r={22}
            fill={event === 'success' ? icon.success : icon.danger}
            stroke={bg.brandLight}
          />
          <Path
            d={event === 'success' ? 'm56 139 7 7 13-14' : 'm58 130 16 16M74 130l-16 16'}
            stroke={icon.alwaysWhite}
          />
        </G>
      )}
    </Drawing>
  );
}
