import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { t } from '#/texts/t';
import { SorvModal } from '#/widgets/SorvModal';
import { TermsPicture } from './TermsPicture';

interface TermsModalProps {
  visible: boolean;
  onClose: () => void;
}

const TERMS = [
  'subscription.privacyAndPolicy1',
  'subscription.privacyAndPolicy2',
  'subscription.privacyAndPolicy3',
  'subscription.privacyAndPolicy4',
] as const;

/** The terms of use, over the whole screen. */
export function TermsModal({ visible, onClose }: TermsModalProps) {
  const styles = useStyledTheme(createTermsStyles);

  return (
    <SorvModal
      visible={visible}
      animationType="slide"
      statusBarTranslucent
      onRequestClose={onClose}
    >
      <SafeAreaView style={styles.page}>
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
        <ScrollView contentContainerStyle={styles.content}>
          <TermsPicture />
          <AppText accessibilityRole="header" variant="Headline_sm">
            {t('subscription.privacyAndPolicyTitle')}
          </AppText>
          {TERMS.map((key) => (
            <View key={key} style={styles.term}>
              <View style={styles.bullet} />
              <AppText style={styles.text}>{t(key)}</AppText>
            </View>
          ))}
        </ScrollView>
      </SafeAreaView>
    </SorvModal>
  );
}

const createTermsStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.bg.primary },
    header: {
      height: 56,
      justifyContent: 'center',
      alignItems: 'flex-end',
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: 1,
      borderColor: color.border.default,
    },
    content: { alignItems: 'flex-end', gap: spacing.sds_16, padding: spacing.sds_24 },
    term: { flexDirection: 'row-reverse', gap: spacing.sds_8 },
    bullet: {
      width: 4,
      height: 4,
      // Halfway down the first line.
      marginTop: spacing.sds_12,
      borderRadius: radius.full,
      backgroundColor: color.text.primary,
    },
    text: { flex: 1 },
  });
