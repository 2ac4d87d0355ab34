/** A step's number is a multiple of 4 points; `05` is a half step. */
export const spacing = {
  sizeSpacing0: 0,
  sizeSpacing05: 2,
  sizeSpacing1: 4,
  sizeSpacing2: 8,
  sizeSpacing3: 12,
  sizeSpacing4: 16,
  sizeSpacing5: 20,
  sizeSpacing6: 24,
  sizeSpacing8: 32,
  sizeSpacing10: 40,
  sizeSpacing12: 48,
  sizeSpacing14: 56,
  sizeSpacing16: 64,
  sizeSpacing24: 96,
};
