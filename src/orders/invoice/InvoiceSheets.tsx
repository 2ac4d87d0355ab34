import { OtpVerificationSheet } from '#/one-time-code/OtpVerificationSheet';
import { t } from '#/texts/t';
import { MobileSheet } from './MobileSheet';
import { NationalCodeSheet } from './NationalCodeSheet';
import type { Invoice } from './useInvoice';

/** The questions that come before an official invoice, one at a time. */
export const InvoiceSheets = ({ invoice }: { invoice: Invoice }) => (
  <>
    <MobileSheet
      {...invoice.propsOf('mobile')}
      title={t('common.completeInfo')}
      description={t('profile.receiptMobileDesc')}
      defaultValue={invoice.mobile}
      isSending={invoice.submitMobile.isRunning}
      onAcceptPress={invoice.submitMobile.run}
    />
    <OtpVerificationSheet
      {...invoice.propsOf('code')}
      mobile={invoice.mobile}
      remain_time={invoice.remainTime}
      codeLoading={invoice.submitCode.isRunning}
      resendLoading={invoice.submitMobile.isRunning}
      resendCode={() => invoice.submitMobile.run(invoice.mobile)}
      onEditPhone={invoice.editMobile}
      onAcceptPress={invoice.submitCode.run}
    />
    <NationalCodeSheet
      {...invoice.propsOf('nationalCode')}
      title={t('common.completeInfo')}
      description={t('profile.receiptNationalCodeDesc')}
      isSending={invoice.submitNationalCode.isRunning}
      onAcceptPress={invoice.submitNationalCode.run}
    />
  </>
);
