/*
 * Draws the pictures of the exam pages as themed SVG on a field of 200 by 120, which Drawing
 * scales to the wanted size. Illustration lays the star at the back, and what follows is painted
 * over it in source order. Four pictures are the same sheet with a round seal and come from
 * drawPaper; GeneralPass is drawn by hand.
 */
import { useTheme } from 'design-system';
import type { ReactNode } from 'react';
import { Circle, G, Path, Rect } from 'react-native-svg';
import { starPath } from '#/assets/starPath';
import { Drawing } from '#/widgets/pictures/Drawing';
import { usePaints } from '#/widgets/pictures/usePaints';

interface PictureProps {
  width: number;
  height: number;
}

/** All five stand before the same star. */
const Illustration = ({ width, height, children }: PictureProps & { children: ReactNode }) => (
  <Drawing width={width} height={height} viewBox="0 0 200 120">
    <Path d={starPath(100, 60, 58)} fill={useTheme().color.bg.brandLight} />
    {children}
  </Drawing>
);

/** Three options on a sheet, the marked ones ticked. */
function Sheet({ marked }: { marked: number[] }) {
  const { solid, sheet, faintLine } = usePaints();
  // The rows lie 24 apart, and `marked` holds their places from 0, not their heights: [0, 2] ticks
  // the rows at 38 and 86.
  return (
    <G>
      <Rect {...sheet} x={62} y={16} width={76} height={92} rx={10} />
      {[38, 62, 86].map((y, place) => (
        <G key={y}>
          <Path {...faintLine} d={`M76 ${y}h28`} />
          {marked.includes(place) ? (
            <>
              <Circle {...solid} cx={122} cy={y} r={7} />
              <Path d={`m119 ${y} 2.2 2.4 4-4.6`} stroke="#FFFFFF" strokeWidth={2} />
            </>
          ) : (
            <Circle {...faintLine} cx={122} cy={y} r={6} strokeWidth={2} />
          )}
        </G>
      ))}
    </G>
  );
}

interface Paper {
  /** The options that are ticked. */
  marked: number[];
  /** The colour of its seal, and what is drawn on that on a field of 24 by 24. */
  hue: 'brand' | 'success' | 'warning' | 'danger';
  sign: string;
  isFeast?: boolean;
}

/**
 * Returns a component, so it must be called outside of rendering. A new function on each render
 * would be a new type to React, which would then mount the picture anew.
 */
const drawPaper = ({ marked, hue, sign, isFeast }: Paper) =>
  function PaperPicture(size: PictureProps) {
    const { bg, icon } = useTheme().color;
    // The seal is painted after the sheet to cover its corner. The disc of radius 22 in the page's
    // colour leaves a rim of 3 around the coloured one of 19. Moving the sign by 50 and 76 brings
    // the middle of its field, 12 and 12, to the seal's centre at 62 and 88.
    return (
      <Illustration {...size}>
        {isFeast && <Confetti />}
        <Sheet marked={marked} />
        <Circle cx={62} cy={88} r={22} fill={bg.primary} />
        <Circle cx={62} cy={88} r={19} fill={icon[hue]} />
        <Path d={sign} transform="translate(50 76)" stroke="#FFFFFF" strokeWidth={2.6} />
      </Illustration>
    );
  };

const QUESTION = 'M16 9a4 4 0 1 0-8 0c0 3.2 4 3 4 6M12 19v.01';
const CLOCK = 'M12 6v6h-4';
const TICK = 'm6.5 12.5 4 4 7.5-8';
const AGAIN = 'M18 12a6 6 0 1 1-1.8-4.3L18 9.5M18 5.5v4h-4';

/** Paper that falls at a feast. */
function Confetti() {
  const { icon } = useTheme().color;
  return (
    <G strokeWidth={4}>
      <Path d="M34 26l4 5M166 78l-2 6M24 62h.1" stroke={icon.brand} />
      <Path d="M160 22l-4 5M40 96l-5 2M178 52h.1" stroke={icon.warning} />
      <Path d="M148 100l5 3M52 10l1 5" stroke={icon.success} />
    </G>
  );
}

function GeneralPass(size: PictureProps) {
  const { icon, bg } = useTheme().color;
  // Order matters here: the two ribbons come first so that the medal hides their upper ends, then
  // the star, its disc and the tick.
  return (
    <Illustration {...size}>
      <Confetti />
      <Path d="M84 66 72 108l16-5 10 12 8-34z" fill={icon.brand} />
      <Path d="M116 66l12 42-16-5-10 12-8-34z" fill={icon.brandHover} />
      <Path d={starPath(100, 50, 38)} fill={icon.warning} />
      <Circle cx={100} cy={50} r={24} fill={bg.primary} />
      <Path d="m89 51 8 8 15-17" stroke={icon.success} strokeWidth={6} />
    </Illustration>
  );
}

export const examIllustrations = {
  quizIntro: drawPaper({ marked: [0], hue: 'brand', sign: QUESTION }),
  quizResult: drawPaper({ marked: [0, 1, 2], hue: 'success', sign: TICK, isFeast: true }),
  generalIntro: drawPaper({ marked: [0, 1], hue: 'warning', sign: CLOCK }),
  generalPass: GeneralPass,
  generalFail: drawPaper({ marked: [1], hue: 'danger', sign: AGAIN }),
};
