/**
 * Holds the plain numbers for distances, sizes, border widths and corner radii that the themes
 * share.
 */
export const spacing = {
  sds_0: 0,
  sds_1: 1,
  sds_2: 2,
  sds_4: 4,
  sds_6: 6,
  sds_8: 8,
  sds_10: 10,
  sds_12: 12,
  sds_16: 16,
  sds_20: 20,
  sds_24: 24,
  sds_32: 32,
  sds_40: 40,
  sds_48: 48,
  sds_64: 64,
  sds_80: 80,
} as const;

export const size = { ...spacing, sds_44: 44, sds_56: 56 } as const;

export const border = { border_size_1: 1, border_size_2: 2, border_size_4: 4 } as const;

/**
 * `full` exceeds half the side of any usual box, which rounds its ends completely.
 */
export const radius = {
  sharp: 1,
  rounded2: 2,
  rounded4: 4,
  rounded6: 6,
  rounded8: 8,
  rounded10: 10,
  rounded12: 12,
  rounded16: 16,
  rounded24: 24,
  rounded32: 32,
  full: 9999,
} as const;
