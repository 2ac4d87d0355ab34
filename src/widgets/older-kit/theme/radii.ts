/**
 * Corner radii in points; 9999 rounds ordinary views off completely.
 */
export const radii = {
  sizeRadiiNone: 0,
  sizeRadiiSm: 2,
  sizeRadiiBase: 4,
  sizeRadiiMd: 6,
  sizeRadiiLg: 8,
  sizeRadiiXl: 12,
  sizeRadiiXl2: 16,
  sizeRadiiXl3: 24,
  sizeRadiiFull: 9999,
};
