/*
 * Runs the top-up form on a single string of digits, from which the amount, error, words and
 * formatted value are worked out on each render. Typing and presets replace the string, and
 * leaving the field tidies it. Paying posts the amount and hands the url of the reply to
 * openReply.
 */
import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { useOpenReply } from '../../order/useOpenReply';
import { walletApi } from '../walletApi';
import {
  formatWalletDigits,
  getWalletAmountErrorType,
  getWalletAmountInWords,
  readWalletDigits,
  WALLET_DEFAULT_CHARGE,
  withoutLeadingZeros,
} from './walletAmount';

const ERRORS = {
  min: 'profile.walletChargeMinError',
  max: 'profile.walletChargeMaxError',
} as const;

export function useWalletCharge() {
  const navigation = useAppNavigation();
  const openReply = useOpenReply();
  // A string, since a number would lose zeros in front: 100000 without its 1 must stay 00000, so
  // that a 2 typed there makes 200000.
  const [digits, setDigits] = useState(String(WALLET_DEFAULT_CHARGE));
  const [isFieldLeft, setIsFieldLeft] = useState(false);

  const amount = Number(digits);
  const error = getWalletAmountErrorType(amount);
  // Too little may become enough with the next digit; too much never will.
  const isErrorShown = error === 'max' || (error === 'min' && isFieldLeft);

  const change = (changed: string) => {
    setDigits(changed);
    setIsFieldLeft(false);
  };

  const { run: pay, isRunning: isPaying } = useAction(async () => {
    await openReply(await walletApi.buyCredit({ credit: amount }).fetch(), ({ url }) => url);
  });

  return {
    amount,
    isValid: amount > 0 && !error,
    field: {
      value: formatWalletDigits(digits),
      errorMessage: isErrorShown ? t(ERRORS[error]) : '',
      // The former digits go along because a deletion is recognised by the shorter length.
      onChangeText: (text: string) => change(readWalletDigits(text, digits)),
      onBlur() {
        // Zeros kept during a correction go once the field is left: 00050 becomes 50.
        setDigits(withoutLeadingZeros);
        setIsFieldLeft(true);
      },
    },
    amountInWords: isErrorShown ? '' : getWalletAmountInWords(amount),
    choose: (preset: number) => change(String(preset)),
    pay,
    isPaying,
    goBack: navigation.goBack,
  };
}
