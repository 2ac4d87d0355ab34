import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import { useOpenReply } from '../../order/useOpenReply';
import { walletApi } from '../walletApi';
import {
  formatWalletAmount,
  getWalletAmountErrorType,
  getWalletAmountInWords,
  readWalletAmount,
  WALLET_DEFAULT_CHARGE,
} from './walletAmount';

const ERRORS = {
  min: 'profile.walletChargeMinError',
  max: 'profile.walletChargeMaxError',
} as const;

export function useWalletCharge() {
  const navigation = useAppNavigation();
  const openReply = useOpenReply();
  /** Nothing while the field is empty. */
  const [typedAmount, setTypedAmount] = useState<number | undefined>(WALLET_DEFAULT_CHARGE);
  const [isFieldLeft, setIsFieldLeft] = useState(false);

  const amount = typedAmount ?? 0;
  const error = getWalletAmountErrorType(amount);
  // Too little may become enough with the next digit; too much never will.
  const isErrorShown = error === 'max' || (error === 'min' && isFieldLeft);

  const change = (changed: number | undefined) => {
    setTypedAmount(changed);
    setIsFieldLeft(false);
  };

  const { run: pay, isRunning: isPaying } = useAction(async () => {
    await openReply(await walletApi.buyCredit({ credit: amount }).fetch(), ({ url }) => url);
  });

  return {
    amount,
    isValid: amount > 0 && !error,
    field: {
      value: typedAmount === undefined ? '' : formatWalletAmount(typedAmount),
      errorMessage: isErrorShown ? t(ERRORS[error]) : '',
      onChangeText: (text: string) => change(readWalletAmount(text)),
      onBlur: () => setIsFieldLeft(true),
    },
    amountInWords: isErrorShown ? '' : getWalletAmountInWords(amount),
    choose: change,
    pay,
    isPaying,
    goBack: navigation.goBack,
  };
}
