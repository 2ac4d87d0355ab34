import { radius } from '../theme/measures';
import type { TextVariant } from '../theme/typography';

export type InputVariant = 'input' | 'textarea';
export type InputSize = 'lg' | 'md' | 'sm';
/** What came of the typed text, as the colour role that says it. */
export type InputOutcome = 'success' | 'danger';

export interface InputMeasures {
  height: number;
  cornerRadius: number;
  padding: number;
  /** Between the label, the field and the messages, and beside the label's icon. */
  gap: number;
  label: TextVariant;
  labelIconSize: number;
  requiredMarkMargin: number;
  text: TextVariant;
  iconSize: number;
  message: TextVariant;
  messageIconSize: number;
}

const lg: InputMeasures = {
  height: 48,
  cornerRadius: radius.rounded8,
  padding: 10,
  gap: 8,
  label: 'Title_lg',
  labelIconSize: 20,
  requiredMarkMargin: 6,
  text: 'Body_md',
  iconSize: 24,
  message: 'Body_sm',
  messageIconSize: 20,
};

const md: InputMeasures = {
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
};

const sm: InputMeasures = {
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
};

export const sizeStyles: Record<InputVariant, Record<InputSize, InputMeasures>> = {
  input: { lg, md, sm },
  textarea: {
    lg: { ...lg, height: 130 },
    md: { ...md, height: 100 },
    sm: { ...sm, height: 80, padding: 6 },
  },
};
