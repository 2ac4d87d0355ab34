/*
 * Lays out the checkout from one hook, which supplies the amounts, the choices and the actions,
 * while the sections only display them and report back. Before the page itself come three ways
 * out: a load that is running or has failed, an order without products, and an order without a
 * known price. Below the scrolling part stay the footer with the pay button and, on top when
 * needed, the dialogs that collect and confirm the buyer's mobile number.
 */
import { Alert, AppText, type Theme, useStyledTheme } from 'design-system';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IS_IN_APP_STORE, IS_MYKET } from '#/core/http/editions';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { OtpVerificationSheet } from '#/one-time-code/OtpVerificationSheet';
import { createPaymentScreenStyles } from '#/payment/createPaymentScreenStyles';
import { TermsModal } from '#/sign-in/terms/TermsModal';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { Divider } from '#/widgets/Divider';
import { PageSpinner } from '#/widgets/PageSpinner';
import { NameAndFamilyModal } from '../billing-mobile/NameAndFamilyModal';
import { EmptyCart } from '../cart/EmptyCart';
import { AddressSection } from './sections/AddressSection';
import { DiscountSection } from './sections/DiscountSection';
import { PaymentFooter } from './sections/PaymentFooter';
import { PaymentMethodSection } from './sections/PaymentMethodSection';
import { PaymentSummary } from './sections/PaymentSummary';
import { WalletSection } from './sections/WalletSection';
import { usePaymentLogic } from './usePaymentLogic';

/** The last page before the money: what the order costs, and who pays which part of it. */
export function PaymentScreen() {
  // This and the other hooks must stay above the early returns, as React needs the same hooks in
  // the same order on each render.
  const payment = usePaymentLogic();
  // The amount is what is left after discounts and wallet; coupon, method and billing are handed
  // on to their own sections and dialogs.
  const { checkoutDetail, amount, coupon, method, billing } = payment;
  const navigation = useAppNavigation();
  const [showTermsModal, setShowTermsModal] = useState(false);
  // The card's look comes from a style sheet that the sections use as well; the second one holds
  // what only this page needs.
  const cardStyles = useStyledTheme(createPaymentScreenStyles);
  const styles = useStyledTheme(createPageStyles);

  const { failure, reload } = payment;
  // A failure wins even if an earlier checkout is still at hand, so no one pays by figures that
  // could not be renewed.
  if (failure || !checkoutDetail) {
    // Loading is passed as true throughout, because without a failure this branch is only reached
    // while there is no checkout yet.
    const loader = <PageSpinner size={32} />;
    return <AwaitedContent isLoading {...{ failure, reload, loader }} />;
  }

  // The user may be absent and becomes an empty object. Products may be null or absent, too, which
  // is not the same as an empty list: only the latter shows the empty cart.
  const { financial, products, user = {} } = checkoutDetail;
  // Paid meanwhile, or emptied on another device.
  if (products?.length === 0) return <EmptyCart />;
  // An unknown price must not pass for none.
  if (financial?.original_amount === undefined) {
    // The request itself succeeded, so there is no failure to pass on. An empty one makes the same
    // widget offer a retry.
    return <AwaitedContent isLoading={false} failure={{}} reload={reload} />;
  }

  // The address is edited in the profile, not here.
  const editAddress = () => navigation.navigate('PersonalInfo');

  // The wallet is left out in an app store edition, where the store takes the whole price. The
  // payment method goes when the wallet covers everything, as there is nothing left to charge
  // elsewhere. The footer stands outside the scroll view and so stays in view; a missing store app
  // or a missing address disables its button. The dialogs stay mounted throughout and get their
  // state from the billing part of the hook.
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <View style={cardStyles.card}>
          <PaymentSummary
            financial={financial}
            itemsCount={products?.length ?? 0}
            payableAmount={amount}
          />
          <Divider />
          <DiscountSection financial={financial} {...coupon} />
          {!IS_IN_APP_STORE && (
            <>
              <Divider />
              <WalletSection
                totalBalance={financial.total_balance ?? 0}
                walletAmount={payment.walletAmount}
                enabled={payment.enableWallet}
                useWallet={payment.useWallet}
                onToggleWallet={payment.setUseWallet}
              />
            </>
          )}
          {!payment.isPaidByWallet && (
            <>
              <Divider />
              <PaymentMethodSection {...method} />
            </>
          )}
        </View>
        <AddressSection
          checkoutDetail={checkoutDetail}
          shouldUpdateAddress={payment.shouldUpdateAddress}
          onNavigateToProfile={editAddress}
        />
        <AppText
          role="button"
          variant="Body_sm"
          color="secondary"
          textAlign="center"
          onPress={() => setShowTermsModal(true)}
        >
          {t('cart.paymentDescription1')}
          <AppText variant="Body_sm" color="brand" style={styles.terms}>
            {t('cart.paymentDescription2')}
          </AppText>
          {t('cart.paymentDescription3')}
        </AppText>
      </ScrollView>
      {payment.storeIsNotInstalled && amount > 0 && (
        <Alert
          size="small"
          variant="error"
          title={t(IS_MYKET ? 'cart.myketNotInstallErr' : 'cart.cafebazaarNotInstallErr')}
          style={styles.alert}
        />
      )}
      <PaymentFooter
        amount={amount}
        isBusy={payment.isBusy}
        disabled={payment.storeIsNotInstalled || payment.shouldUpdateAddress}
        onPaymentPress={payment.onPaymentPress}
      />
      <TermsModal visible={showTermsModal} onClose={() => setShowTermsModal(false)} />
      <NameAndFamilyModal
        {...billing.propsOf('mobile')}
        userInfo={user}
        editPhoneMode={billing.editPhoneMode}
        isSending={billing.isSendingMobile}
        onSubmit={billing.submitMobile}
      />
      <OtpVerificationSheet
        {...billing.propsOf('code')}
        mobile={billing.sentCode.mobile}
        remain_time={billing.sentCode.remain_time}
        errorMessage={billing.otpErrMsg}
        codeLoading={billing.isCheckingCode}
        resendLoading={billing.isResending}
        onAcceptPress={billing.submitCode}
        resendCode={billing.resendCode}
        onEditPhone={billing.editMobile}
      />
    </>
  );
}

/**
 * The alert has its own margins because it stands outside the scroll view, whose padding does not
 * reach it.
 */
const createPageStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_16, padding: spacing.sds_12 },
    terms: { textDecorationLine: 'underline' },
    alert: { marginHorizontal: spacing.sds_12, marginBottom: spacing.sds_12 },
  });
