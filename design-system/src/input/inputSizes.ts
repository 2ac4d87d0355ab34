import { radius } from '../theme/measures';

/** What came of the typed text, as the colour role that says it. */
export type InputOutcome = 'success' | 'danger';

const lg = {
  height: 48,
  cornerRadius: radius.rounded8,
  padding: 10,
  /** Between the label, the field and the messages, and beside the label's icon. */
  gap: 8,
  label: 'Title_lg',
  labelIconSize: 20,
  requiredMarkMargin: 6,
  text: 'Body_md',
  iconSize: 24,
  message: 'Body_sm',
  messageIconSize: 20,
} as const;

const md = {
  height: 40,
  cornerRadius: radius.rounded6,
  padding: 8,
  gap: 6,
  label: 'Title_md_medium',
  labelIconSize: 16,
  requiredMarkMargin: 6,
  text: 'Body_sm',
  iconSize: 20,
  message: 'Body_xsm',
  messageIconSize: 16,
} as const;

const sm = {
  height: 33,
  cornerRadius: radius.rounded4,
  padding: 8,
  gap: 4,
  label: 'Title_sm',
  labelIconSize: 12,
  requiredMarkMargin: 4,
  text: 'Body_xsm',
  iconSize: 16,
  message: 'Body_xxsm',
  messageIconSize: 12,
} as const;

export const sizeStyles = {
  input: { lg, md, sm },
  textarea: {
    lg: { ...lg, height: 130 },
    md: { ...md, height: 100 },
    sm: { ...sm, height: 80, padding: 6 },
  },
};

export type InputVariant = keyof typeof sizeStyles;
export type InputSize = keyof typeof sizeStyles.input;
export type InputMeasures = (typeof sizeStyles)[InputVariant][InputSize];
