/*
 * Builds sets of fill and stroke props from the current theme's colours. `body` spreads `line`, so
 * a change to that stroke alters outlined shapes and bare lines alike.
 */
import { useTheme } from 'design-system';

/** What most pictures are drawn with. */
export function usePaints() {
  const { bg, border, icon } = useTheme().color;
  const line = { stroke: icon.brand, strokeWidth: 5 };
  return {
    ground: { fill: bg.brandLight },
    body: { ...line, fill: bg.primary },
    solid: { fill: icon.brand },
    /** With the faintest outline. */
    sheet: { fill: bg.primary, stroke: border.brandLight },
    line,
    faintLine: { stroke: border.brandLight, strokeWidth: 5 },
    sparks: { stroke: icon.brand, strokeWidth: 3, opacity: 0.5 },
  };
}
