import { useTheme } from 'design-system';
import { Circle, Path, Rect } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A book that somebody has taken to their heart. */
export function InterestsPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={180} height={200}>
      <Circle cx={90} cy={104} r={78} fill={bg.brandLight} />
      <Rect x={48} y={56} width={84} height={104} rx={10} fill={bg.primary} />
      <Path d="M64 56h-6a10 10 0 0 0-10 10v84a10 10 0 0 0 10 10h6Z" fill={icon.brand} />
      <Path d="M80 134h36M80 146h22" stroke={border.brandLight} strokeWidth={6} />
      <Path d="M98 116 81 99a12 12 0 0 1 17-17 12 12 0 0 1 17 17Z" fill={icon.danger} />
      <Path
        d="M142 40c0 7 4 11 11 11-7 0-11 4-11 11 0-7-4-11-11-11 7 0 11-4 11-11ZM34 34c0 5 3 8 8 8-5 0-8 3-8 8 0-5-3-8-8-8 5 0 8-3 8-8Z"
        fill={icon.accent}
      />
    </Drawing>
  );
}
