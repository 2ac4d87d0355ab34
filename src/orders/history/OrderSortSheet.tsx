import { AppBottomSheet, AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { type OrderSort, orderSortOptions } from './orderSortOptions';

interface OrderSortSheetProps {
  visible: boolean;
  selectedSort: OrderSort;
  /** Also called once the sheet has gone. */
  onClose: () => void;
  onSelect: (key: OrderSort) => void;
}

export function OrderSortSheet({ visible, selectedSort, onClose, onSelect }: OrderSortSheetProps) {
  const styles = useStyledTheme(createOrderSortSheetStyles);
  return (
    <AppBottomSheet
      visible={visible}
      title={t('profile.ordersSortTitle')}
      onDropBackPress={onClose}
    >
      <View role="radiogroup" style={styles.options}>
        {orderSortOptions.map(({ key, title }) => {
          const isSelected = key === selectedSort;
          return (
            <Pressable
              key={key}
              role="radio"
              aria-checked={isSelected}
              onPress={() => {
                onSelect(key);
                onClose();
              }}
              style={[styles.option, isSelected && styles.selected]}
            >
              <AppText color={isSelected ? 'brand' : 'primary'}>{title}</AppText>
              {isSelected && <Icon name="Checkmark" color="brand" />}
            </Pressable>
          );
        })}
      </View>
    </AppBottomSheet>
  );
}

const createOrderSortSheetStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    options: { gap: spacing.sds_4 },
    option: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: 48,
      paddingHorizontal: spacing.sds_12,
      borderRadius: radius.rounded8,
    },
    selected: { backgroundColor: color.bg.brandLight },
  });
