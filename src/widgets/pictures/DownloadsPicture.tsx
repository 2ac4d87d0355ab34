import { useTheme } from 'design-system';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A film that comes down into a tray. */
export function DownloadsPicture() {
  const { bg, icon, border } = useTheme().color;
  return (
    <Svg width={150} height={130} viewBox="0 0 150 130" fill="none" aria-hidden>
      <Circle cx={75} cy={65} r={62} fill={bg.brandLight} />
      <Rect x={45} y={20} width={60} height={40} rx={8} fill={bg.primary} />
      <Path d="m69 32 14 8-14 8z" fill={border.brandLight} />
      <Path
        d="M75 66v22m-10-10 10 10 10-10"
        stroke={icon.brand}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
      <Path
        d="M41 82v14a8 8 0 0 0 8 8h52a8 8 0 0 0 8-8V82"
        stroke={icon.brand}
        strokeWidth={6}
        strokeLinecap="round"
      />
    </Svg>
  );
}
