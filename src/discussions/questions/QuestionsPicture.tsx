import { useTheme } from 'design-system';
import { Circle, Path } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

/** A question in a speech bubble, and one that is answered. */
export function QuestionsPicture() {
  const { border } = useTheme().color;
  const { ground, body, line } = usePaints();
  return (
    <Drawing width={140} height={120}>
      <Circle {...ground} cx={70} cy={60} r={54} />
      <Path
        d="M26 58h52a10 10 0 0 1 10 10v18a10 10 0 0 1-10 10H46L32 108V96h-6a10 10 0 0 1-10-10V68a10 10 0 0 1 10-10Z"
        fill={border.brandLight}
      />
      <Path
        {...body}
        d="M60 14h50a12 12 0 0 1 12 12v30a12 12 0 0 1-12 12h-4v13L91 68H60a12 12 0 0 1-12-12V26a12 12 0 0 1 12-12Z"
        strokeWidth={4}
      />
      <Path {...line} d="M78 34a7 7 0 1 1 10 6.3c-2 1-3 2.2-3 4.2M85 53h.01" />
      <Path {...line} d="m38 78 7 7 14-14" />
    </Drawing>
  );
}
