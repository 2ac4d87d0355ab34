/*
 * Shows a strip of tabs whose selection belongs to the caller: each item's key is compared with
 * `value`, and a press is reported through `onChange`. The looks come from
 * `createSegmentControlStyles`, with the caller's styles laid over them.
 */
import { memo, type ReactNode } from 'react';
import {
  I18nManager,
  Pressable,
  type StyleProp,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { AppText } from '../text/AppText';
import { useStyledTheme } from '../theme/theme';
import {
  createSegmentControlStyles,
  type SegmentSize,
  type SegmentVariant,
} from './createSegmentControlStyles';

export interface SegmentItem<Key extends string> {
  /**
   * Must be unique among the items, since it serves as React's key, decides the selection and ends
   * the segment's test ID.
   */
  key: Key;
  label: string;
  disabled?: boolean;
}

export interface SegmentControlProps<Key extends string> {
  items: SegmentItem<Key>[];
  /**
   * If no item has this key, no segment is selected.
   */
  value: Key;
  /** Called with another segment than the selected one. */
  onChange: (key: Key) => void;
  variant?: SegmentVariant;
  size?: SegmentSize;
  disabled?: boolean;
  rtl?: boolean;
  adjustsFontSizeToFit?: boolean;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  segmentStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  selectedTextStyle?: StyleProp<TextStyle>;
}

/**
 * `memo` skips a render while the props are the same by reference, so an `items` array or
 * `onChange` created inline defeats it. Its typing also drops `Key`; the cast at the end brings it
 * back, so `onChange` receives the caller's own union of keys.
 */
export const SegmentControl = memo(function SegmentControl<Key extends string>({
  items,
  value,
  onChange,
  variant = 'default',
  size = 'md',
  disabled = false,
  rtl = I18nManager.isRTL,
  adjustsFontSizeToFit = false,
  testID,
  style,
  segmentStyle,
  textStyle,
  selectedTextStyle,
}: SegmentControlProps<Key>) {
  const styles = useStyledTheme((theme) => createSegmentControlStyles(theme, size, variant, rtl));

  return (
    <View role="tablist" testID={testID} style={[styles.strip, style]}>
      {items.map((item) => {
        const isSelected = item.key === value;
        // A disabled segment can still be the selected one; its label then keeps the selected text
        // style but takes the disabled colour, which is applied later.
        const isDisabled = disabled || !!item.disabled;
        return (
          <Pressable
            key={item.key}
            testID={testID && `${testID}-${item.key}`}
            role="tab"
            aria-label={item.label}
            aria-selected={isSelected}
            disabled={isDisabled}
            onPress={() => !isSelected && onChange(item.key)}
            style={({ pressed }) => [
              styles.segment,
              isSelected && styles.selectedSegment,
              pressed && styles.pressedSegment,
              isDisabled && styles.disabledSegment,
              segmentStyle,
            ]}
          >
            <AppText
              numberOfLines={1}
              textAlign="center"
              adjustsFontSizeToFit={adjustsFontSizeToFit}
              style={[
                isSelected ? styles.selectedLabel : styles.label,
                isDisabled && styles.disabledLabel,
                textStyle,
                isSelected && selectedTextStyle,
              ]}
            >
              {item.label}
            </AppText>
          </Pressable>
        );
      })}
    </View>
  );
}) as <Key extends string>(props: SegmentControlProps<Key>) => ReactNode;
