/*
 * Covers the player with the offer of the next step: a countdown, the title, a button to go on and
 * another to opt out. The time left comes in as a prop and both presses go back out through
 * callbacks, so nothing here counts or navigates. The countdown in useNextStep stands still while
 * the screen is read out, and the same check hides the ring and number here.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { useReadOut } from 'design-system/foundation';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useIsListening } from '#/platform/useIsListening';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';

interface PlayerNextStepProps {
  /**
   * PlayerLayers draws this layer only while the value isn't null; 0 is a valid value and is
   * shown.
   */
  timeRemain: number;
  fullScreen: boolean;
  nextStepTitle?: string;
  onConfirm: () => void;
  cancelNextStep: () => void;
}

/** Counts down to the next step at the end of a video; whoever listens takes their time. */
export function PlayerNextStep(props: PlayerNextStepProps) {
  const styles = useStyledTheme(createPlayerNextStepStyles);
  // Used only in full screen, where the opt-out button could lie under a notch or status bar. The
  // insets are margins, so they add to the button's own top and right offsets.
  const { top, right } = useSafeAreaInsets();
  const isListening = useIsListening();
  // Joining treats a missing title as nothing, so the word "undefined" is never read out.
  const readOut = useReadOut([t('player.nextStep'), props.nextStepTitle].join('\n'));
  return (
    <View {...readOut} style={styles.layer}>
      {!isListening && (
        <View aria-hidden style={styles.countdown}>
          <Animated.View style={[styles.ring, turning]} />
          <AppText variant="Headline_md" color="alwaysWhite">
            {props.timeRemain}
          </AppText>
        </View>
      )}
      <AppText variant="Title_md_medium" color="alwaysWhite" textAlign="center" numberOfLines={2}>
        {props.nextStepTitle}
      </AppText>
      <AppButton
        title={t('player.nextStep')}
        size="sm"
        iconLeft="ArrowLeft"
        onPress={props.onConfirm}
        style={styles.confirm}
      />
      <Pressable
        role="button"
        hitSlop={8}
        onPress={props.cancelNextStep}
        style={[styles.optOut, props.fullScreen && { marginTop: top, marginRight: right }]}
      >
        <Icon name="xmark" color="white" />
        <AppText variant="Title_sm" color="alwaysWhite">
          {t('common.optOut')}
        </AppText>
      </Pressable>
    </View>
  );
}

/**
 * Turns once in two seconds at an even pace. The last angle looks the same as the first, so the
 * repeat shows no jump. Only the ring gets this style; the number is its sibling and stays
 * upright.
 */
const turning = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: '2s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

/**
 * Width and height are both taken from this, or the ring would not be a circle.
 */
const RING = 70;

/**
 * The one white side of the ring makes its turning visible; in a single colour it would seem to
 * stand still. The opt-out button is positioned absolutely, which keeps it out of the centred
 * column.
 */
const createPlayerNextStepStyles = ({ radius, spacing }: Theme) =>
  StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_16,
      backgroundColor: 'rgba(0, 0, 0, 0.8)',
    },
    countdown: { width: RING, height: RING, alignItems: 'center', justifyContent: 'center' },
    ring: {
      ...StyleSheet.absoluteFill,
      borderWidth: 4,
      borderRadius: radius.full,
      borderColor: '#4E4E4E',
      borderTopColor: 'white',
    },
    confirm: { alignSelf: 'center' },
    optOut: {
      position: 'absolute',
      top: spacing.sds_12,
      right: spacing.sds_16,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_4,
    },
  });
