import { AppText, Icon, type IconName, Switch, type Theme, useStyledTheme } from 'design-system';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';

interface FilterOptionsItemProps {
  title: string;
  iconName?: IconName;
  /** Folds out under the row. Without it the row leads to a choice, or ends in a switch. */
  children?: ReactNode;
  /** Whether it starts folded out; later changes don't count. */
  defaultState?: boolean;
  onPress?: () => void;
  type?: 'switch';
  switchValue?: boolean;
  onChangeSwitchValue?: (value: boolean) => void;
}

/** A row of a page of options. */
export function FilterOptionsItem({
  title,
  iconName,
  children,
  defaultState = true,
  onPress,
  type,
  switchValue = false,
  onChangeSwitchValue,
}: FilterOptionsItemProps) {
  const styles = useStyledTheme(createFilterOptionsItemStyles);
  const [isOpen, setIsOpen] = useState(defaultState);
  const isFolding = children !== undefined;
  const press = isFolding ? () => setIsOpen(!isOpen) : onPress;

  // A row that can't be pressed must not say so of the switch in it.
  const Row = press ? Pressable : View;

  return (
    <View style={styles.item}>
      <Row
        role={press && 'button'}
        aria-expanded={isFolding ? isOpen : undefined}
        onPress={press}
        style={styles.row}
      >
        {iconName && <Icon name={iconName} size={20} color="brand" />}
        <AppText variant="Title_md_medium" style={styles.title}>
          {title}
        </AppText>
        {isFolding && <Icon name={isOpen ? 'ArrowUp2' : 'ArrowDown2'} color="secondary" />}
        {!isFolding && type === 'switch' && (
          <Switch
            size="small"
            value={switchValue}
            accessibilityLabel={title}
            onValueChange={onChangeSwitchValue}
          />
        )}
        {!isFolding && !type && (
          <AppText variant="Title_sm" color="tertiary">
            {t('common.choose')}
          </AppText>
        )}
      </Row>
      {isFolding && isOpen && <View style={styles.content}>{children}</View>}
    </View>
  );
}

const createFilterOptionsItemStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    item: { borderBottomWidth: border.border_size_1, borderColor: color.border.divider },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      minHeight: 56,
    },
    title: { flex: 1 },
    content: { paddingTop: spacing.sds_4, paddingBottom: spacing.sds_20 },
  });
