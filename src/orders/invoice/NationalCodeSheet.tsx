/*
 * Asks for the national code in the shared field sheet. The keyboard and the length limit only
 * help with typing; a code that is too short is refused by the schema.
 */
import { t } from '#/texts/t';
import { InvoiceFieldSheet, type InvoiceSheetProps } from './InvoiceFieldSheet';
import { CODE_LENGTH, nationalCodeValidationSchema } from './nationalCodeValidationSchema';

export const NationalCodeSheet = (props: InvoiceSheetProps) => (
  <InvoiceFieldSheet
    {...props}
    name="code"
    schema={nationalCodeValidationSchema}
    input={{
      placeholder: t('profile.nationalCodePlaceholder'),
      keyboardType: 'number-pad',
      maxLength: CODE_LENGTH,
    }}
  />
);
