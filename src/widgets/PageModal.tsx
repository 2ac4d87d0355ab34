/*
 * Lays a header with a close button over a scrolling page inside a modal. The header stands
 * outside the scroller, so the button stays in reach however far the text is scrolled. Whether the
 * page is open is the caller's state, which nothing here changes.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { CloseButton } from 'design-system/foundation';
import type { ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SorvModal } from './SorvModal';

interface PageModalProps {
  visible: boolean;
  /** What a screen reader calls it. */
  label: string;
  /**
   * Called by the button and by the modal's own request to close. The caller has to set `visible`
   * to false in it, or the page stays.
   */
  onClose: () => void;
  /**
   * Styles what is scrolled, not the scroller's frame, so padding given here moves along with the
   * text.
   */
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A page to read, over the whole screen, with a button that closes it. */
export function PageModal({ visible, label, onClose, contentStyle, children }: PageModalProps) {
  const styles = useStyledTheme(createPageModalStyles);
  return (
    <SorvModal visible={visible} label={label} animationType="slide" onRequestClose={onClose}>
      <View style={styles.header}>
        <CloseButton size={20} color="secondary" hitSlop={12} onPress={onClose} />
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
