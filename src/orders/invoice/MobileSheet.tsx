/*
 * Asks for a mobile number in the shared field sheet, under the same rules as sign-in. The
 * caller's props are spread first, so the name, schema and field set here win over them.
 */
import { loginValidationSchema } from '#/sign-in/validation/loginValidationSchema';
import { t } from '#/texts/t';
import { MobileField } from '#/widgets/MobileField';
import { InvoiceFieldSheet, type InvoiceSheetProps } from './InvoiceFieldSheet';

export const MobileSheet = (props: InvoiceSheetProps) => (
  <InvoiceFieldSheet
    {...props}
    name="phone"
    schema={loginValidationSchema}
    input={{ placeholder: t('common.phoneNumber') }}
    Field={MobileField}
  />
);
