/*
 * Shows the title of the current sort order on a button, found by its key among the same options
 * that the sheet offers.
 */
import { MyCoursesControlButton } from '#/widgets/MyCoursesControlButton';
import { type OrderSort, orderSortOptions } from './orderSortOptions';

interface OrderSortButtonProps {
  sortKey: OrderSort;
  onPress: () => void;
}

export const OrderSortButton = ({ sortKey, onPress }: OrderSortButtonProps) => (
  <MyCoursesControlButton
    label={orderSortOptions.find(({ key }) => key === sortKey)?.title}
    icon="Swap"
    onPress={onPress}
    style={{ minWidth: 112 }}
  />
);
