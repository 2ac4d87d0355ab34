import { Icon, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { t } from '#/texts/t';
import { SorvModal } from './SorvModal';

interface PageModalProps {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  onClose: () => void;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page to read, over the whole screen, with a button that closes it. */
export function PageModal({ visible, label, onClose, contentStyle, children }: PageModalProps) {
  const styles = useStyledTheme(createPageModalStyles);
  return (
    <SorvModal visible={visible} label={label} animationType="slide" onRequestClose={onClose}>
      <View style={styles.header}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={t('common.close')}
          hitSlop={12}
          onPress={onClose}
        >
          <Icon name="IconlyCloseRemove" color="secondary" />
        </TouchableOpacity>
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={contentStyle}>
        {children}
      </ScrollView>
    </SorvModal>
  );
}

const createPageModalStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      height: 56,
      justifyContent: 'center',
      alignItems: 'flex-end',
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.default,
    },
  });
