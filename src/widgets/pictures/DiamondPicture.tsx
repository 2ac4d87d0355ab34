import Svg, { Path } from 'react-native-svg';

/** A cut stone: what the subscription is known by. */
export const DiamondPicture = ({ size }: { size: number }) => (
  <Svg width={size} height={size} viewBox="0 -3 48 48" aria-hidden>
    <Path fill="#8FBAFA" d="M12 2h24l10 13H2z" />
    <Path fill="#E7F0FE" d="m12 2 4 13h16l4-13z" />
    <Path fill="#5C9AF8" d="M2 15h14l8 25z" />
    <Path fill="#3D86F6" d="M16 15h16l-8 25z" />
    <Path fill="#0C68F4" d="M46 15H32l-8 25z" />
  </Svg>
);
