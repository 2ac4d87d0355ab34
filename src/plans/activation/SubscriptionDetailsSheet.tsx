/*
 * Shows the user's current subscription in a panel that slides up from the bottom: plan name, days
 * left, start and end dates, and a button to go on searching. The data isn't held here but in
 * useAuth: each opening asks for it anew, and a spinner takes the place of the content while the
 * loading flag is set. The parent owns the visibility and decides what closing and searching do.
 */
import { AppText, type Theme, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuth } from '#/core/auth/useAuth';
import { persianShortDate } from '#/core/time/persianDate';
import { t } from '#/texts/t';
import { BottomSheetHeader } from '#/widgets/older-kit/sheets/BottomSheetHeader';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { PageSpinner } from '#/widgets/PageSpinner';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { SorvModal } from '#/widgets/SorvModal';
import { getSubscriptionPlanTitle } from './getSubscriptionPlanTitle';

interface SubscriptionDetailsSheetProps {
  visible: boolean;
  /** Names the plan where the platform doesn't. */
  planTitleFallback?: string;
  /**
   * Called from three places: the backdrop, the header and the system's own request to close, such
   * as the Android back button.
   */
  onClose: () => void;
  /**
   * The sheet doesn't close itself on this press, so the handler has to do that along with the
   * navigation.
   */
  onSearchPress: () => void;
}

/** The subscription that the user has, as the platform knows it at each opening. */
export function SubscriptionDetailsSheet({
  visible,
  planTitleFallback,
  onClose,
  onSearchPress,
}: SubscriptionDetailsSheetProps) {
  const { subscriptionStatus, isSubscriptionStatusLoading, fetchSubscriptionStatus } = useAuth();
  const { name, palette } = useTheme();
  const styles = useStyledTheme(createSubscriptionDetailsSheetStyles);
  const insets = useSafeAreaInsets();

  // Depends on visible alone, so a fetch starts when the sheet opens, or on mount if it is already
  // open, and not on other renders. Closing runs the effect too, but the check makes that a no-op.
  useEffect(() => {
    if (visible) fetchSubscriptionStatus();
  }, [visible]);

  // The status may be null, and then the empty object leaves both dates undefined and the days at
  // 0. The sheet still renders in full, with dashes for the dates.
  const { started_at, expire_at, remaining_days = 0 } = subscriptionStatus ?? {};

  // The backdrop and the panel are siblings, so a press inside the panel doesn't reach the
  // backdrop and close the sheet. The bottom padding adds the safe area to a fixed 24: with an
  // inset of 34 it comes to 58, which keeps the button clear of the home indicator.
  return (
    <SorvModal
      transparent
      statusBarTranslucent
      visible={visible}
      animationType="slide"
      onRequestClose={onClose}
    >
      <Pressable
        role="button"
        aria-label={t('common.close')}
        onPress={onClose}
        style={styles.backdrop}
      />
      <View style={styles.panel}>
        <BottomSheetHeader
          title={t('subscription.subscriptionDetailsTitle')}
          onClose={onClose}
          containerStyle={styles.header}
        />
        {isSubscriptionStatusLoading ? (
          <PageSpinner style={styles.loading} />
        ) : (
          <LinearGradient
            colors={
              name === 'light'
                ? [palette.white, palette.blue_50]
                : [palette.brand_1100, palette.brand_900]
            }
            start={{ x: 1, y: 0 }}
            end={{ x: 0, y: 1 }}
            style={[styles.content, { paddingBottom: insets.bottom + 24 }]}
          >
            <View style={styles.plan}>
              <DiamondPicture size={64} />
              <View style={styles.planTexts}>
                <AppText variant="Headline_lg" color="brand">
                  {getSubscriptionPlanTitle(subscriptionStatus, planTitleFallback)}
                </AppText>
                <AppText color="secondary">
                  {t('subscription.remainingTime', { days: remaining_days })}
                </AppText>
              </View>
            </View>
            <View style={styles.dates}>
              <DateColumn label={t('subscription.activationDate')} date={started_at} />
              <View style={styles.divider} />
              <DateColumn label={t('subscription.expiryDate')} date={expire_at} />
            </View>
            <WideButton title={t('subscription.searchAndStartLearning')} onPress={onSearchPress} />
          </LinearGradient>
        )}
      </View>
    </SorvModal>
  );
}

/**
 * A missing or empty date becomes a dash, so persianShortDate is only called with a non-empty
 * string.
 */
function DateColumn({ label, date }: { label: string; date: string | undefined }) {
  const styles = useStyledTheme(createSubscriptionDetailsSheetStyles);
  return (
    <View style={styles.date}>
      <AppText variant="Headline_sm" textAlign="center">
        {date ? persianShortDate(date) : '—'}
      </AppText>
      <AppText variant="Body_sm" color="secondary" textAlign="center">
        {label}
      </AppText>
    </View>
  );
}

/**
 * The automatic top margin pushes the panel to the bottom of the modal, and the hidden overflow
 * clips the gradient to the rounded upper corners.
 */
const createSubscriptionDetailsSheetStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.7)' },
    panel: {
      marginTop: 'auto',
      overflow: 'hidden',
      borderTopLeftRadius: radius.rounded16,
      borderTopRightRadius: radius.rounded16,
      backgroundColor: color.bg.primary,
    },
    header: {
      paddingHorizontal: spacing.sds_16,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
    // As high as what follows, so that the panel doesn't jump.
    loading: { height: 280 },
    content: { gap: spacing.sds_24, padding: spacing.sds_16 },
    plan: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_16 },
    planTexts: { flex: 1 },
    dates: {
      flexDirection: 'row-reverse',
      paddingVertical: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    date: { flex: 1 },
    divider: { width: border.border_size_1, backgroundColor: color.border.default },
  });
