/** What marks a subscription wherever it is offered. */
export const SUBSCRIPTION_GRADIENT = [
  '#FECEF0',
  '#E8C7F1',
  '#CAC1F8',
  '#B5C9FF',
  '#9BD0FF',
] as const;
