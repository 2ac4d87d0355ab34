import { StyleSheet, Text, View } from 'react-native';
import type { AppTheme } from '../theme/appTheme';
import { useStyledTheme } from '../theme/useTheme';

interface PlainToastProps {
  message: string;
  marginBottom: number;
}

export function PlainToast({ message, marginBottom }: PlainToastProps) {
  const styles = useStyledTheme(createPlainToastStyles);
  return (
    <View style={[styles.box, { marginBottom }]}>
      <Text style={styles.message}>{message}</Text>
    </View>
  );
}

const createPlainToastStyles = ({ palette, spacing }: AppTheme) =>
  StyleSheet.create({
    box: {
      width: '90%',
      marginHorizontal: spacing.sizeSpacing2,
      paddingVertical: spacing.sizeSpacing2,
      paddingHorizontal: spacing.sizeSpacing4,
      borderRadius: 8,
      backgroundColor: palette.zinc09,
    },
    message: {
      fontFamily: 'shabnam',
      fontSize: 12,
      fontWeight: '400',
      lineHeight: 24,
      textAlign: 'right',
      color: palette.white,
    },
  });
