/*
 * Shows one ticket as a conversation, with the box for a reply below it. The requestId from the
 * route goes to useTicketThread, whose result feeds both the list here and ReplyBox. The ticket
 * itself is drawn as the first message, marked as coming from the user, and its answers follow in
 * the order they have.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { subjects, titleOf } from '../ticketWords';
import { ReplyBox } from './ReplyBox';
import { TicketMessage } from './TicketMessage';
import { useTicketThread } from './useTicketThread';

/** What was asked and answered about one matter, and the next word. */
export function SupportRequestDetailsScreen({ route }: ScreenProps<'SupportRequestDetails'>) {
  const styles = useStyledTheme(createSupportRequestDetailsScreenStyles);
  const thread = useTicketThread(route.params?.requestId);
  const { ticket, request } = thread;
  const list = useRef<ScrollView>(null);
  // Undefined until a loaded ticket has been laid out once, which tells the first showing from
  // later growth.
  const shownAnswers = useRef<number>(undefined);

  /** What is sent or comes in while the thread is open would lie below what is in sight. */
  function showNewAnswer() {
    // Runs when the content changes its size, so the new answer is already laid out and
    // scrollToEnd can reach it. On the first showing of 3 answers, 3 > 3 is false and the thread
    // stays at its top; when a fourth comes, 4 > 3 scrolls down. A size that changes without a new
    // answer, as when a picture loads, moves nothing.
    if (!ticket) return;
    const count = ticket.answers?.length ?? 0;
    if (count > (shownAnswers.current ?? count)) list.current?.scrollToEnd();
    shownAnswers.current = count;
  }

  if (request.failure) return <AwaitedContent {...request} />;

  // The reply box goes away only for a closed ticket. While the ticket is loading its status is
  // undefined, so the box is already there.
  return (
    <View style={styles.screen}>
      <ScrollView
        ref={list}
        keyboardShouldPersistTaps="handled"
        onContentSizeChange={showNewAnswer}
        contentContainerStyle={styles.thread}
      >
        <NativeAppText variant="Caption02" style={styles.subject}>
          {`${t('common.subject')}: ${titleOf(subjects, ticket?.subject) ?? ''}`}
        </NativeAppText>
        {ticket && <TicketMessage data={{ ...ticket, from: 'user' }} />}
        {ticket?.answers?.map((answer, place) => (
          <TicketMessage key={`${place} ${answer.created_at}`} data={answer} />
        ))}
      </ScrollView>
      {ticket?.status !== 'closed' && <ReplyBox thread={thread} />}
    </View>
  );
}

const createSupportRequestDetailsScreenStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    screen: {
      flex: 1,
      paddingHorizontal: spacing.sizeSpacing4,
      backgroundColor: color.background,
    },
    thread: { gap: spacing.sizeSpacing3, paddingBottom: spacing.sizeSpacing4 },
    subject: { marginTop: spacing.sizeSpacing6, marginBottom: 10 },
  });
