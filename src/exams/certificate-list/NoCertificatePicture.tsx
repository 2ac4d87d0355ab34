import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { starPath } from '#/assets/starPath';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A frame that waits for its first certificate. */
export function NoCertificatePicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={220} height={160}>
      <Circle cx={110} cy={80} r={72} fill={bg.brandLight} />
      <Rect
        x={46}
        y={36}
        width={128}
        height={88}
        rx={10}
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path
        d="M84 60h52M72 76h76M92 92h36"
        stroke={border.brandLight}
        strokeWidth={6}
        strokeDasharray="10 12"
      />
      <Path d="m150 122-8 24 11-4 8 9 5-26zM166 122l10 23-11-3-7 9-5-26z" fill={icon.brand} />
      <Path d={starPath(160, 114, 22)} fill={icon.warning} />
      <Circle cx={160} cy={114} r={12} fill={bg.primary} />
    </Drawing>
  );
}
