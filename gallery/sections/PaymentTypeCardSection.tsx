import { Radio, Switch } from 'design-system';
import { useState } from 'react';
import { PaymentTypeCard } from '#/widgets/PaymentTypeCard';
import { Specimens } from '../Specimens';

export function PaymentTypeCardSection() {
  const [isOnline, setIsOnline] = useState(true);
  return (
    <Specimens title="PaymentTypeCard" isColumn>
      <PaymentTypeCard
        icon="BankCardinformation1"
        title="پرداخت آنلاین"
        description="درگاه بانکی"
        active={isOnline}
        onPress={() => setIsOnline(true)}
        leftComponent={() => (
          <Radio
            size="large"
            accessibilityLabel="پرداخت آنلاین"
            selected={isOnline}
            onPress={() => setIsOnline(true)}
          />
        )}
      />
      <PaymentTypeCard
        icon="Wallet"
        title="استفاده از اعتبار کیف پول"
        description="موجودی: 350,000 تومان"
        active={!isOnline}
        leftComponent={() => (
          <Switch
            size="large"
            accessibilityLabel="استفاده از اعتبار کیف پول"
            value={!isOnline}
            onValueChange={(isOn) => setIsOnline(!isOn)}
          />
        )}
      />
      <PaymentTypeCard
        icon="Receiptbill"
        title="پرداخت اقساطی"
        description="مبلغ سبد خرید باید حداقل ۱ میلیون تومان باشد."
        disabled
        leftComponent={() => <Radio size="large" accessibilityLabel="پرداخت اقساطی" disabled />}
      />
    </Specimens>
  );
}
