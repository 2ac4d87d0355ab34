export const PaymentMethod = {
  /** The bank's gateway. */
  SORVENDA: 'default',
  /** Instalments. */
  SNAP_PAY: 'snappay',
} as const;

export type PaymentMethod = (typeof PaymentMethod)[keyof typeof PaymentMethod];
