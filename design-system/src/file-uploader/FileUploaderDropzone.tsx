/*
 * Draws a full-width pressable box with an icon, a prompt and an optional hint. It keeps no state
 * of its own: a press goes straight to `onPress`, and `disabled` both blocks presses and recolours
 * the box, the icon and the texts. The box takes its colours from the themed styles, while the
 * icon and the texts are given colour roles by name.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { type Theme, useStyledTheme } from '../theme/theme';

export interface FileUploaderDropzoneProps {
  /**
   * Also the accessibility label of the whole button, which screen readers announce instead of the
   * texts inside, so `dropLabel` and `hintLabel` are not in it.
   */
  uploadLabel?: string;
  /** The rest of the line that `uploadLabel` begins. */
  dropLabel?: string;
  hintLabel?: string;
  iconName?: IconName;
  disabled?: boolean;
  onPress?: () => void;
  /**
   * Applied last, so it can override the box's own look, the disabled colours included.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The dashed box that opens the document picker. */
export function FileUploaderDropzone({
  uploadLabel,
  dropLabel,
  hintLabel,
  iconName = 'Upload',
  disabled = false,
  onPress,
  style,
  testID,
}: FileUploaderDropzoneProps) {
  const styles = useStyledTheme(createFileUploaderStyles);

  // `dropLabel` is nested in the prompt's text so that the two wrap as one sentence. The space
  // between them is part of its string, because JSX drops the line break in the source.
  return (
    <TouchableOpacity
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={uploadLabel}
      activeOpacity={0.7}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, disabled && styles.disabledBox, style]}
    >
      <View style={styles.icon}>
        <Icon name={iconName} size={32} color={disabled ? 'disable' : 'tertiary'} />
      </View>
      <AppText variant="Body_sm" color={disabled ? 'disable' : 'brand'} textAlign="center">
        {uploadLabel}
        {dropLabel && (
          <AppText variant="Body_sm" color={disabled ? 'disable' : 'secondary'}>
            {` ${dropLabel}`}
          </AppText>
        )}
      </AppText>
      {hintLabel && (
        <AppText
          variant="Body_xxsm"
          color={disabled ? 'disable' : 'tertiary'}
          textAlign="center"
          style={styles.hint}
        >
          {hintLabel}
        </AppText>
      )}
    </TouchableOpacity>
  );
}

const createFileUploaderStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    box: {
      width: '100%',
      alignItems: 'center',
      paddingVertical: spacing.sds_24,
      paddingHorizontal: spacing.sds_16,
      borderWidth: 1,
      borderStyle: 'dashed',
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    disabledBox: { borderColor: color.border.disable, backgroundColor: color.bg.disable },
    icon: { marginBottom: spacing.sds_8 },
    hint: { marginTop: spacing.sds_4 },
  });
