/*
 * Draws a bar with a title, a button to the Subscription page and a cross that closes it, or
 * nothing when there is no offer or the user has closed it. The closing is kept in storage for
 * each userId and mirrored in state, because a write to storage renders nothing by itself.
 */
import { useFocusEffect } from '@react-navigation/native';
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useAuth } from '#/core/auth/useAuth';
import { useIsSubscriptionOffered } from '#/core/auth/useIsSubscriptionOffered';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { storage } from '#/core/storage';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { DiamondPicture } from '#/widgets/pictures/DiamondPicture';
import { ShinePressableGradient } from '#/widgets/ShinePressableGradient';

/** Offers the subscription under a course; closed, it stays away for a day. */
export function StickySubscriptionCard() {
  const styles = useStyledTheme(createStickySubscriptionCardStyles);
  const navigation = useAppNavigation();
  const isOffered = useIsSubscriptionOffered();
  const { userId } = useAuth();
  // The function form reads storage at mount and not at each render, so a snoozed card doesn't
  // flash up first.
  const [isSnoozed, setIsSnoozed] = useState(() => storage.isSubscriptionStickySnoozed(userId));
  // The page can stay mounted while the snooze runs out or the card is closed elsewhere, so
  // storage is read again at each focus. A new userId makes a new callback, which reads for that
  // user too.
  useFocusEffect(
    useCallback(() => setIsSnoozed(storage.isSubscriptionStickySnoozed(userId)), [userId]),
  );

  // Has to stay below the hooks, which React needs in the same order at each render.
  if (!isOffered || isSnoozed) return null;
  return (
    <LinearGradient colors={BAR} start={LEFT} end={RIGHT} style={styles.bar}>
      <DiamondPicture size={24} />
      <AppText variant="Title_sm" color="#224788" numberOfLines={2} style={styles.title}>
        {t('subscription.stickyCardTitle')}
      </AppText>
      <ShinePressableGradient
        colors={BUTTON}
        start={LEFT}
        end={RIGHT}
        borderRadius={6}
        contentStyle={styles.button}
        onPress={() => navigation.navigate('Subscription')}
      >
        <AppText variant="Title_sm" color="#061D43">
          {t('subscription.stickyCardButtonText')}
        </AppText>
      </ShinePressableGradient>
      <Pressable
        role="button"
        aria-label={t('common.close')}
        hitSlop={12}
        onPress={() => {
          // Storage keeps the card away at later mounts and focuses, and the state hides it now.
          storage.setSubscriptionStickyDismissed(userId);
          setIsSnoozed(true);
        }}
      >
        <Icon name="xmark" color="#8B9099" />
      </Pressable>
    </LinearGradient>
  );
}

/**
 * The gradient gets no positions, so the five colours spread evenly, at 0, 0.25, 0.5, 0.75 and 1
 * of the width.
 */
const BAR = ['#FFFFFF', '#FAF8FF', '#F5F3FF', '#EFF4FF', '#E8F0FF'] as const;
const BUTTON = ['#9BD0FF', '#A8C8FF', '#B8B8FF', '#D4B4F5', '#F0C6E8'] as const;
/**
 * Points are fractions of the view's size. Both ends lie at half the height, so the colours run
 * straight across.
 */
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

/**
 * The title takes the width that is left over, which pushes the button and the cross to the far
 * end.
 */
const createStickySubscriptionCardStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    bar: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingVertical: spacing.sds_10,
      paddingHorizontal: spacing.sds_12,
    },
    title: { flex: 1 },
    button: { paddingHorizontal: spacing.sds_12, paddingVertical: spacing.sds_8 },
  });
