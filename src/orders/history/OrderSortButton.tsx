import { AppButton, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';
import { type OrderSort, orderSortOptions } from './orderSortOptions';

interface OrderSortButtonProps {
  sortKey: OrderSort;
  onPress: () => void;
}

export const OrderSortButton = ({ sortKey, onPress }: OrderSortButtonProps) => (
  <AppButton
    title={orderSortOptions.find(({ key }) => key === sortKey)?.title}
    size="lg"
    variant="neutral"
    appearance="outline"
    iconRight="Swap"
    iconLeft="ArrowDown2"
    onPress={onPress}
    style={useStyledTheme(createOrderSortButtonStyles).button}
  />
);

const createOrderSortButtonStyles = ({ color }: Theme) =>
  StyleSheet.create({ button: { minWidth: 112, borderColor: color.border.default } });
