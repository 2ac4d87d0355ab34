/*
 * Offers the sort orders in a `ChoiceSheet`; only the selected key is renamed on the way, while
 * visibility and both callbacks pass through as they are.
 */
import { t } from '#/texts/t';
import { ChoiceSheet } from '#/widgets/sheets/ChoiceSheet';
import { type OrderSort, orderSortOptions } from './orderSortOptions';

interface OrderSortSheetProps {
  visible: boolean;
  selectedSort: OrderSort;
  onClose: () => void;
  onSelect: (key: OrderSort) => void;
}

export const OrderSortSheet = ({ selectedSort, ...sheet }: OrderSortSheetProps) => (
  <ChoiceSheet
    {...sheet}
    title={t('profile.ordersSortTitle')}
    options={orderSortOptions}
    selectedKey={selectedSort}
  />
);
