import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** A mortarboard that waits for its owner. */
export function EducationPicture() {
  const { warning } = useTheme().color.icon;
  const { ground, body, solid, faintLine } = usePaints();
  return (
    <Drawing width={250} height={220}>
      <Circle {...ground} cx={125} cy={112} r={94} />
      <Path {...body} d="M76 112v34c0 12 22 22 49 22s49-10 49-22v-34Z" />
      <Path {...solid} d="m125 58 84 36-84 36-84-36Z" />
      <Path {...faintLine} d="m125 94 62 10v38" />
      <Circle cx={187} cy={150} r={9} fill={warning} />
    </Drawing>
  );
}
