import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { starPath } from '#/assets/starPath';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** A frame that waits for its first certificate. */
export function NoCertificatePicture() {
  const { bg, icon } = useTheme().color;
  const { ground, body, solid, faintLine } = usePaints();
  return (
    <Drawing width={220} height={160}>
      <Circle {...ground} cx={110} cy={80} r={72} />
      <Rect {...body} x={46} y={36} width={128} height={88} rx={10} />
      <Path
        {...faintLine}
        d="M84 60h52M72 76h76M92 92h36"
        strokeWidth={6}
        strokeDasharray="10 12"
      />
      <Path {...solid} d="m150 122-8 24 11-4 8 9 5-26zM166 122l10 23-11-3-7 9-5-26z" />
      <Path d={starPath(160, 114, 22)} fill={icon.warning} />
      <Circle cx={160} cy={114} r={12} fill={bg.primary} />
    </Drawing>
  );
}
