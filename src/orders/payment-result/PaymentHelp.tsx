import { type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';

interface PaymentHelpProps {
  /** Leads to the orders, too: here the payer doesn't learn what became of theirs. */
  withOrders: boolean;
  /** What else can be done, above the rest. */
  children?: ReactNode;
}

/** The ways on for whoever has paid, or has tried to. */
export function PaymentHelp({ withOrders, children }: PaymentHelpProps) {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createPaymentHelpStyles);
  return (
    <View style={styles.ways}>
      {isLoggedIn ? (
        children
      ) : (
        <WideButton
          title={t('cart.loginReg')}
          size="xlg"
          iconRight="Login"
          onPress={() => navigation.navigate('AuthStack')}
        />
      )}
      {isLoggedIn && withOrders && (
        <WideButton
          title={t('profile.orders')}
          size="xlg"
          appearance="outline"
          onPress={() => navigation.navigate('OrdersHistory')}
        />
      )}
      <WideButton
        title={t('profile.contactSupport')}
        size="xlg"
        appearance="text"
        iconRight="Call"
        onPress={() => navigation.navigate('SendMessage')}
      />
    </View>
  );
}

const createPaymentHelpStyles = ({ spacing }: Theme) =>
  StyleSheet.create({ ways: { gap: spacing.sds_8, marginBottom: spacing.sds_16 } });
