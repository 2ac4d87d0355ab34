/*
 * Draws the picture of the landing page as vector shapes: a glowing disc, two tilted cards, an
 * upright card with a gem, a tick and three stars. Cards, borders and the glow follow the theme,
 * while the other colours are fixed. Shapes are painted in the order they are written, so moving
 * one changes what it covers.
 */
import { useTheme } from 'design-system';
import { useId } from 'react';
import { Circle, Defs, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';
import { Drawing } from '#/widgets/pictures/Drawing';

/** Courses of all kinds, and the one stone that opens them. */
export function SubscriptionPicture() {
  // The gradient is found by its id, and on the web ids are shared by the whole page. The prefix
  // keeps two pictures apart, and it must be the same in the definition and in the `url(#…)` that
  // uses it.
  const id = useId();
  const { color, name } = useTheme();
  const { bg, border } = color;
  // Any theme not named `light` gets the glow at 0.35 instead of full strength.
  const isLight = name === 'light';
  // The tilted cards turn about 58 and 162, each 52 from the middle at 110, so they mirror each
  // other. Before turning, the left one ends at 96 and the upright card starts at 66, which
  // therefore has to come later to lie on top.
  return (
    <Drawing width={220} height={218}>
      <Defs>
        <LinearGradient id={`${id}subscriptionGlow`} x1="1" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#FECEF0" stopOpacity={isLight ? 1 : 0.35} />
          <Stop offset="0.5" stopColor="#CAC1F8" stopOpacity={isLight ? 1 : 0.35} />
          <Stop offset="1" stopColor="#9BD0FF" stopOpacity={isLight ? 1 : 0.35} />
        </LinearGradient>
      </Defs>
      <Circle cx={110} cy={112} r={100} stroke={border.brandLight} strokeDasharray="1 10" />
      <Circle cx={110} cy={112} r={84} fill={`url(#${id}subscriptionGlow)`} />
      <G transform="rotate(-14 58 104)">
        <Rect x={22} y={58} width={74} height={92} rx={10} fill={bg.primary} />
        <Rect x={29} y={65} width={60} height={38} rx={6} fill="#F0A6D4" />
        <Path d="m54 76 13 8-13 8z" fill="#FFF" />
        <Path d="M86 114H46M86 126H60" stroke={border.brandLight} strokeWidth={5} />
      </G>
      <G transform="rotate(14 162 104)">
        <Rect x={124} y={58} width={74} height={92} rx={10} fill={bg.primary} />
        <Rect x={131} y={65} width={60} height={38} rx={6} fill="#8BA2E0" />
        <Path d="m154 77-8 7 8 7M168 77l8 7-8 7" stroke="#FFF" strokeWidth={4} />
        <Path d="M188 114h-40M188 126h-26" stroke={border.brandLight} strokeWidth={5} />
      </G>
      <Rect x={66} y={42} width={88} height={118} rx={12} fill={bg.primary} />
      <Rect x={66} y={42} width={88} height={118} rx={12} stroke={border.brandLight} />
      <G transform="translate(74 56) scale(1.5)">
        <Path fill="#8FBAFA" d="M12 2h24l10 13H2z" />
        <Path fill="#E7F0FE" d="m12 2 4 13h16l4-13z" />
        <Path fill="#5C9AF8" d="M2 15h14l8 25z" />
        <Path fill="#3D86F6" d="M16 15h16l-8 25z" />
        <Path fill="#0C68F4" d="M46 15H32l-8 25z" />
      </G>
      <Path d="M142 130H78M130 143H90" stroke={border.brandLight} strokeWidth={6} />
      <Circle cx={110} cy={176} r={19} fill="#18A058" stroke={bg.primary} strokeWidth={5} />
      <Path d="m102 177 6 6 11-12" stroke="#FFF" strokeWidth={4.5} />
      <Path d="m176 28 4 10 10 4-10 4-4 10-4-10-10-4 10-4z" fill="#F5B83D" />
      <Path d="m36 30 3 7 7 3-7 3-3 7-3-7-7-3 7-3z" fill="#3D86F6" />
      <Path d="m188 168 3 7 7 3-7 3-3 7-3-7-7-3 7-3z" fill="#E6A6D4" />
    </Drawing>
  );
}
