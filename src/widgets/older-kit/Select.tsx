/*
 * Keeps the choice and the place of the open list in state. A press measures the box, the measured
 * place mounts `SelectList` under it, and a choice made there closes the list, is kept here and is
 * then reported through `onChange`. The box thus shows a new choice at once, even if the owner
 * never passes it back as `value`.
 */
import { useReadOut } from 'design-system/foundation';
import { useRef, useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { PickerItem } from '../sheets/DataPicker';
import { Icon } from './Icon';
import { NativeAppText } from './NativeAppText';
import { SelectList, type SelectPlace } from './select/SelectList';
import type { AppTheme } from './theme/appTheme';
import { useStyledTheme } from './theme/useTheme';

interface SelectProps<Id extends string | number> {
  data?: readonly PickerItem<Id>[];
  /** The chosen item's id; 0, -1 and "" choose nothing. */
  value?: Id;
  label?: string;
  placeholder?: string;
  errorMessage?: string;
  /** Without a list of its own the box is a button that shows the choice. */
  dropDownVisible?: boolean;
  /**
   * Called on each press of the box, whether or not a list opens.
   */
  onPress?: () => void;
  onChange?: (id: Id) => void;
  style?: StyleProp<ViewStyle>;
}

/** The gap between the box and its list. */
const GAP = 8;

/** A box that shows which item is chosen, and lets another one be chosen under it. */
export function Select<Id extends string | number>({
  data,
  value,
  label,
  placeholder,
  errorMessage,
  dropDownVisible = true,
  onPress,
  onChange,
  style,
}: SelectProps<Id>) {
  const styles = useStyledTheme(createSelectStyles);
  const box = useRef<View>(null);
  const readOut = useReadOut(errorMessage, 'status');
  const [ownerValue, setOwnerValue] = useState(value);
  const [chosen, setChosen] = useState(value);
  // Null means closed; the chevron and the expanded state follow from it as well.
  const [place, setPlace] = useState<SelectPlace | null>(null);
  // Only a changed `value` overrides the choice made here. With `value` 1 and 2 chosen, 2 stays
  // while the owner still passes 1, and gives way once it passes 3. Setting `ownerValue` too makes
  // the next render find both equal, which ends the loop.
  if (value !== ownerValue) {
    setOwnerValue(value);
    setChosen(value);
  }

  // The falsy test covers undefined, 0 and the empty string; -1 is truthy and needs its own.
  const isNothing = !data || !chosen || chosen === -1;
  // An id that `data` lacks gives an undefined title: the box is then empty and does not show the
  // placeholder.
  const title = isNothing ? placeholder : data.find(({ id }) => id === chosen)?.title;

  const press = () => {
    if (dropDownVisible && data) {
      // The list lies in a modal, so it needs a place in the window, not in the parent. A box at
      // top 100 and 48 high puts it at 100 + 48 + 8 = 156. The answer comes in a callback, so the
      // list opens only after that.
      box.current?.measureInWindow((left, top, width, height) =>
        setPlace({ left, top: top + height + GAP, width }),
      );
    }
    onPress?.();
  };

  return (
    <View>
      {!!label && (
        <NativeAppText variant="Caption01" numberOfLines={1} style={styles.label}>
          {label}
        </NativeAppText>
      )}
      <Pressable
        ref={box}
        role="button"
        aria-label={label ? `${label}: ${title ?? ''}` : undefined}
        aria-expanded={dropDownVisible ? place !== null : undefined}
        onPress={press}
        style={[styles.box, style]}
      >
        <NativeAppText
          forcePersianNumbers
          numberOfLines={1}
          style={[styles.title, isNothing && styles.placeholder]}
        >
          {title}
        </NativeAppText>
        <Icon name={place ? 'chevron-up' : 'chevron-down'} size={16} />
      </Pressable>
      {!!errorMessage && (
        <NativeAppText {...readOut} variant="Caption01" style={styles.error}>
          {errorMessage}
        </NativeAppText>
      )}
      {data && place && (
        <SelectList
          data={data}
          label={label ?? placeholder}
          place={place}
          onClose={() => setPlace(null)}
          onChoose={(id) => {
            setPlace(null);
            setChosen(id);
            onChange?.(id);
          }}
        />
      )}
    </View>
  );
}

const createSelectStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    label: { marginBottom: spacing.sizeSpacing2, color: color.text.onBackground },
    box: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sizeSpacing2,
      minHeight: 48,
      paddingHorizontal: spacing.sizeSpacing4,
      borderWidth: 1,
      borderColor: color.selectBox.border,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.selectBox.background,
    },
    title: { flex: 1, color: color.selectBox.title },
    placeholder: { color: color.selectBox.innerBox },
    error: { marginTop: spacing.sizeSpacing1, color: color.input.error },
  });
