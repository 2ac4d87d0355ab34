import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** A mortarboard that waits for its owner. */
export function EducationPicture() {
  const { bg, border, icon } = useTheme().color;
  return (
    <Drawing width={250} height={220}>
      <Circle cx={125} cy={112} r={94} fill={bg.brandLight} />
      <Path
        d="M76 112v34c0 12 22 22 49 22s49-10 49-22v-34Z"
        fill={bg.primary}
        stroke={icon.brand}
        strokeWidth={5}
      />
      <Path d="m125 58 84 36-84 36-84-36Z" fill={icon.brand} />
      <Path d="m125 94 62 10v38" stroke={border.brandLight} strokeWidth={5} />
      <Circle cx={187} cy={150} r={9} fill={icon.warning} />
    </Drawing>
  );
}
