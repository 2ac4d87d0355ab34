import { OtpVerificationSheet } from '#/one-time-code/OtpVerificationSheet';
import { t } from '#/texts/t';
import { MobileSheet } from './MobileSheet';
import { NationalCodeSheet } from './NationalCodeSheet';
import type { Invoice } from './useInvoice';

/** The questions that come before an official invoice, one at a time. */
export const InvoiceSheets = ({ invoice }: { invoice: Invoice }) => (
  <>
    <MobileSheet
      visible={invoice.step === 'mobile'}
      title={t('common.completeInfo')}
      description={t('profile.receiptMobileDesc')}
      defaultValue={invoice.mobile}
      isSending={invoice.submitMobile.isRunning}
      onClose={() => invoice.close('mobile')}
      onAcceptPress={invoice.submitMobile.run}
    />
    <OtpVerificationSheet
      visible={invoice.step === 'code'}
      mobile={invoice.mobile}
      remain_time={invoice.remainTime}
      codeLoading={invoice.submitCode.isRunning}
      resendLoading={invoice.submitMobile.isRunning}
      resendCode={() => invoice.submitMobile.run(invoice.mobile)}
      onEditPhone={invoice.editMobile}
      onClose={() => invoice.close('code')}
      onAcceptPress={invoice.submitCode.run}
    />
    <NationalCodeSheet
      visible={invoice.step === 'nationalCode'}
      title={t('common.completeInfo')}
      description={t('profile.receiptNationalCodeDesc')}
      isSending={invoice.submitNationalCode.isRunning}
      onClose={() => invoice.close('nationalCode')}
      onAcceptPress={invoice.submitNationalCode.run}
    />
  </>
);
