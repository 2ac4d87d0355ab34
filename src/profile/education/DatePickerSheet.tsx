import { useState } from 'react';
import { type DimensionValue, StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import type { IconName } from '#/widgets/older-kit/Icon';
import { Select } from '#/widgets/older-kit/Select';
import { BottomSheetHeader } from '#/widgets/older-kit/sheets/BottomSheetHeader';
import { BottomSheetLayout } from '#/widgets/older-kit/sheets/BottomSheetLayout';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { days, months, readParts, years } from './jalaliDates';

interface DatePickerSheetProps {
  visible: boolean;
  headerTitle: string;
  buttonTitle: string;
  icon: IconName;
  value?: string;
  yearWidth: DimensionValue;
  monthWidth: DimensionValue;
  dayWidth?: DimensionValue;
  /** Without a day the date is the month's first. */
  hasDay?: boolean;
  /** Its owner hides the sheet. */
  onChange: (date: string) => void;
  onCloseSheet: () => void;
}

export function DatePickerSheet({
  visible,
  headerTitle,
  buttonTitle,
  icon,
  value,
  yearWidth,
  monthWidth,
  dayWidth,
  hasDay = true,
  onChange,
  onCloseSheet,
}: DatePickerSheetProps) {
  const [shownValue, setShownValue] = useState(value);
  const [parts, setParts] = useState(() => readParts(value));
  if (value !== shownValue) {
    setShownValue(value);
    setParts(readParts(value));
  }
  const { year, month, day } = parts;

  const confirm = () => {
    setParts(readParts());
    onChange([year, month, hasDay ? day : 1].join('/'));
  };

  return (
    <BottomSheetLayout visible={visible} onDropBackPress={onCloseSheet}>
      <BottomSheetHeader title={headerTitle} icon={icon} />
      <View style={styles.selects}>
        <View style={{ width: yearWidth }}>
          <Select
            data={years}
            value={year}
            placeholder={t('profile.year')}
            onChange={(year) => setParts({ ...parts, year })}
          />
        </View>
        <View style={{ width: monthWidth }}>
          <Select
            data={months}
            value={month}
            placeholder={t('profile.month')}
            onChange={(month) => setParts({ ...parts, month })}
          />
        </View>
        {hasDay && (
          <View style={{ width: dayWidth }}>
            <Select
              data={month ? days(month) : []}
              value={day}
              placeholder={t('profile.day')}
              onChange={(day) => setParts({ ...parts, day })}
            />
          </View>
        )}
      </View>
      <WideButton
        title={buttonTitle}
        color="secondary"
        disabled={!year || !month || (hasDay && !day)}
        onPress={confirm}
      />
    </BottomSheetLayout>
  );
}

const styles = StyleSheet.create({
  selects: { flexDirection: 'row', justifyContent: 'space-between', height: 240 },
});
