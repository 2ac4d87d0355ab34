/*
 * Draws one message of a ticket as a bubble with its words, its files and the time it was sent.
 * The sender decides on both the content and the frame: an answer from "admin" goes through the
 * support renderer and gets a badge beside it, while any other message is plain text in a bare
 * bubble. Files and time are drawn alike for both.
 */
import { StyleSheet, View } from 'react-native';
import { persianDate, showTime } from '#/core/time/persianDate';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { Plate } from '#/widgets/Plate';
import type { TicketAnswer } from '../ticketApi';
import { RenderSupportContent } from './RenderSupportContent';
import { TicketAttachments } from './TicketAttachments';

/** One message of a thread, by the person or the support team. */
export function TicketMessage({ data }: { data: TicketAnswer }) {
  const styles = useStyledTheme(createTicketMessageStyles);
  const isFromSupport = data.from === 'admin';
  const { answer, message, attachments, created_at } = data;

  // Built once, since both returns below use it. The person's words come from `message`, and from
  // `answer` only when `message` is null or undefined; an empty `message` is shown as it is.
  const bubble = (
    <View style={[styles.bubble, isFromSupport && styles.supportBubble]}>
      {isFromSupport ? (
        <RenderSupportContent content={answer} />
      ) : (
        <NativeAppText style={styles.text}>{message ?? answer}</NativeAppText>
      )}
      <TicketAttachments attachments={attachments} />
      <NativeAppText variant="Caption01" forcePersianNumbers style={styles.time}>
        {`${persianDate(created_at)} | ${t('common.hour')} ${showTime(created_at)}`}
      </NativeAppText>
    </View>
  );

  // The row with the badge is for support alone. `supportBubble` relies on that row, as its flex:
  // 1 takes the width that the badge leaves over.
  if (!isFromSupport) return bubble;
  return (
    <View style={styles.supportRow}>
      {bubble}
      <Plate size={32} color={styles.badge.color}>
        <Icon name="headset" size={16} color={styles.badgeIcon.color} />
      </Plate>
    </View>
  );
}

/**
 * `supportBubble` comes after `bubble` in the style list, so its background wins. The badge shares
 * that colour, to belong to the bubble visibly. `badge` and `badgeIcon` only carry colours to
 * props.
 */
const createTicketMessageStyles = ({ color, palette, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    bubble: {
      gap: spacing.sizeSpacing2,
      padding: spacing.sizeSpacing3,
      borderRadius: radii.sizeRadiiLg,
      backgroundColor: color.loaderBG,
    },
    // The bubbles are light by night, too.
    text: { color: palette.zinc07 },
    time: { color: palette.zinc06 },
    supportBubble: { flex: 1, backgroundColor: color.requestTicket.adminBG },
    supportRow: { flexDirection: 'row-reverse', alignItems: 'flex-end', gap: spacing.sizeSpacing2 },
    badge: { color: color.requestTicket.adminBG },
    badgeIcon: { color: color.requestTicket.adminIcon },
  });
