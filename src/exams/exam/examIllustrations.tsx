import { useTheme } from 'design-system';
import type { ReactNode } from 'react';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { starPath } from '#/assets/starPath';

interface PictureProps {
  width: number;
  height: number;
}

/** The same parts make all five pictures: a sheet of paper before a star, and a sign on it. */
const Drawing = ({ width, height, children }: PictureProps & { children: ReactNode }) => {
  const { bg } = useTheme().color;
  return (
    <Svg width={width} height={height} viewBox="0 0 200 120" fill="none" aria-hidden>
      <Path d={starPath(100, 60, 58)} fill={bg.brandLight} />
      {children}
    </Svg>
  );
};

/** Three options on a sheet, the marked ones ticked. */
function Sheet({ marked }: { marked: number[] }) {
  const { bg, border, icon } = useTheme().color;
  return (
    <G>
      <Rect
        x={62}
        y={16}
        width={76}
        height={92}
        rx={10}
        fill={bg.primary}
        stroke={border.brandLight}
      />
      {[38, 62, 86].map((y, place) => (
        <G key={y} strokeLinecap="round" strokeLinejoin="round">
          <Path d={`M76 ${y}h28`} stroke={border.brandLight} strokeWidth={5} />
          {marked.includes(place) ? (
            <>
              <Circle cx={122} cy={y} r={7} fill={icon.brand} />
              <Path d={`m119 ${y} 2.2 2.4 4-4.6`} stroke="#FFFFFF" strokeWidth={2} />
            </>
          ) : (
            <Circle cx={122} cy={y} r={6} stroke={border.brandLight} strokeWidth={2} />
          )}
        </G>
      ))}
    </G>
  );
}

interface SealProps {
  color: string;
  /** What is drawn on it, on a field of 24 by 24. */
  sign: string;
}

const Seal = ({ color, sign }: SealProps) => {
  const { bg } = useTheme().color;
  return (
    <G>
      <Circle cx={62} cy={88} r={22} fill={bg.primary} />
      <Circle cx={62} cy={88} r={19} fill={color} />
      <Path
        d={sign}
        transform="translate(50 76)"
        stroke="#FFFFFF"
        strokeWidth={2.6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </G>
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
    <G strokeWidth={4} strokeLinecap="round">
      <Path d="M34 26l4 5M166 78l-2 6M24 62h.1" stroke={icon.brand} />
      <Path d="M160 22l-4 5M40 96l-5 2M178 52h.1" stroke={icon.warning} />
      <Path d="M148 100l5 3M52 10l1 5" stroke={icon.success} />
    </G>
  );
}

function QuizIntro(size: PictureProps) {
  const { icon } = useTheme().color;
  return (
    <Drawing {...size}>
      <Sheet marked={[0]} />
      <Seal color={icon.brand} sign={QUESTION} />
    </Drawing>
  );
}

function QuizResult(size: PictureProps) {
  const { icon } = useTheme().color;
  return (
    <Drawing {...size}>
      <Confetti />
      <Sheet marked={[0, 1, 2]} />
      <Seal color={icon.success} sign={TICK} />
    </Drawing>
  );
}

function GeneralIntro(size: PictureProps) {
  const { icon } = useTheme().color;
  return (
    <Drawing {...size}>
      <Sheet marked={[0, 1]} />
      <Seal color={icon.warning} sign={CLOCK} />
    </Drawing>
  );
}

function GeneralPass(size: PictureProps) {
  const { icon, bg } = useTheme().color;
  return (
    <Drawing {...size}>
      <Confetti />
      <Path d="M84 66 72 108l16-5 10 12 8-34z" fill={icon.brand} />
      <Path d="M116 66l12 42-16-5-10 12-8-34z" fill={icon.brandHover} />
      <Path d={starPath(100, 50, 38)} fill={icon.warning} />
      <Circle cx={100} cy={50} r={24} fill={bg.primary} />
      <Path
        d="m89 51 8 8 15-17"
        stroke={icon.success}
        strokeWidth={6}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Drawing>
  );
}

function GeneralFail(size: PictureProps) {
  const { icon } = useTheme().color;
  return (
    <Drawing {...size}>
      <Sheet marked={[1]} />
      <Seal color={icon.danger} sign={AGAIN} />
    </Drawing>
  );
}

export const examIllustrations = {
  quizIntro: QuizIntro,
  quizResult: QuizResult,
  generalIntro: GeneralIntro,
  generalPass: GeneralPass,
  generalFail: GeneralFail,
};
