/*
 * Draws a list of radio buttons and shows as selected the one whose key is the current choice. The
 * owner passes selected and hears of presses through onChange, but the component keeps a choice of
 * its own besides, so a press shows without waiting for the owner. Disabling applies to the list
 * as a whole.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { AppText } from '#/widgets/older-kit/AppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme, useTheme } from '#/widgets/older-kit/theme/useTheme';

interface RadioItem {
  key: string;
  label: string;
  /** What a screen reader says where the label stands elsewhere. */
  accessibilityLabel?: string;
}

interface AppRadioProps {
  data: readonly RadioItem[];
  /** A key; none of the items' keys leaves all of them open. */
  selected?: string;
  disabled?: boolean;
  onChange: (key: string, label: string) => void;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of each row. */
  wrapperStyle?: StyleProp<ViewStyle>;
}

export function AppRadio({
  data,
  selected,
  disabled = false,
  onChange,
  containerStyle,
  wrapperStyle,
}: AppRadioProps) {
  const { radio } = useTheme().color;
  const styles = useStyledTheme(createRadioStyles);
  // A press shows at once; the owner's own choice has the last word.
  const [choice, setChoice] = useState({ over: selected, key: selected });
  // Setting state while rendering makes React render again before anything is shown, and the
  // condition ends that after one round. With selected 'a', a press on 'b' stores over 'a' and key
  // 'b'; once the owner passes 'c', over no longer matches and 'c' is taken. An owner who stays
  // with 'a' leaves 'b' showing.
  if (choice.over !== selected) setChoice({ over: selected, key: selected });

  return (
    <View style={containerStyle}>
      {data.map(({ key, label, accessibilityLabel = label }) => {
        const isSelected = key === choice.key;
        // With a hitSlop of 12 on each side, a row only as high as its circle of 20 answers to
        // presses over 44. An empty label draws no text, and accessibilityLabel then speaks for
        // the row.
        return (
          <Pressable
            key={key}
            role="radio"
            aria-label={accessibilityLabel}
            aria-checked={isSelected}
            disabled={disabled}
            hitSlop={12}
            onPress={() => {
              // Keeps the selected that the press was made over, so that only a change of it, not
              // just another render, undoes the press.
              setChoice({ over: selected, key });
              onChange(key, label);
            }}
            style={[styles.row, wrapperStyle]}
          >
            <View style={[styles.circle, isSelected && styles.selectedCircle]}>
              {isSelected && <View style={styles.dot} />}
            </View>
            {!!label && (
              <AppText
                forcePersianNumbers
                color={disabled ? radio.textDisabled : radio.textDefault}
              >
                {label}
              </AppText>
            )}
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * Each radius is half its side, 10 of 20 and 4 of 8, which makes circles. The dot has the fill of
 * an unselected circle, so it stands out against the selected one.
 */
const createRadioStyles = ({ color: { radio }, spacing }: AppTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sizeSpacing2 },
    circle: {
      width: 20,
      height: 20,
      alignItems: 'center',
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: radio.border,
      borderRadius: 10,
      backgroundColor: radio.default,
    },
    selectedCircle: { borderColor: radio.selected, backgroundColor: radio.selected },
    dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: radio.default },
  });
