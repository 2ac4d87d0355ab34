/*
 * Draws the label row of an input: a star if the field is required, the label, then an icon. It
 * holds no state; the caller passes the measures of the chosen size, and `disabled` turns all
 * three parts to one muted colour.
 */
import { StyleSheet, View } from 'react-native';
import Icon from '../icon/Icon';
import type { IconName } from '../icon/iconNames';
import { AppText } from '../text/AppText';
import type { InputMeasures } from './inputSizes';

interface InputLabelProps {
  label: string;
  isRequired?: boolean;
  icon?: IconName;
  disabled: boolean;
  forcePersianNumbers: boolean;
  measures: InputMeasures;
}

export function InputLabel({
  label,
  isRequired,
  icon,
  disabled,
  forcePersianNumbers,
  measures,
}: InputLabelProps) {
  const text = { variant: measures.label, forcePersianNumbers };

  return (
    <View style={styles.row}>
      {isRequired && (
        <AppText
          {...text}
          color={disabled ? 'disable' : 'danger'}
          style={{ marginLeft: measures.requiredMarkMargin }}
        >
          *
        </AppText>
      )}
      <AppText {...text} color={disabled ? 'disable' : 'primary'}>
        {label}
      </AppText>
      {icon && (
        <Icon
          name={icon}
          size={measures.labelIconSize}
          color={disabled ? 'disable' : 'tertiary'}
          style={{ marginRight: measures.gap }}
        />
      )}
    </View>
  );
}

/**
 * Reversed, the row puts the star at the right of the label and the icon at its left. That is why
 * the star has its margin on the left and the icon on the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center' },
});
