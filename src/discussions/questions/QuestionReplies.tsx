import { type Theme, useStyledTheme } from 'design-system';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from '#/core/records/Question';
import { useDrawnSoFar } from '#/widgets/useDrawnSoFar';
import { QuestionReply } from './QuestionReply';
import type { PendingNotice } from './useQuestionActions';

interface QuestionRepliesProps {
  replies: Question[];
  /** Of posts of the user's own, by id. */
  pendingNotices: Record<number, PendingNotice>;
  onMorePress: (id: number) => void;
  onLikePress: (reply: Question) => Promise<void>;
}

/** Replies under each other, with a line between them. */
export function QuestionReplies({ replies, pendingNotices, ...actions }: QuestionRepliesProps) {
  const styles = useStyledTheme(createQuestionRepliesStyles);
  const drawnCount = useDrawnSoFar(replies.length);
  return replies.slice(0, drawnCount).map((reply, index) => (
    <Fragment key={reply.id}>
      {index > 0 && <View style={styles.divider} />}
      <QuestionReply
        reply={reply}
        isPending={pendingNotices[reply.id] === 'replied'}
        {...actions}
      />
    </Fragment>
  ));
}

const createQuestionRepliesStyles = ({ border, color }: Theme) =>
  StyleSheet.create({
    divider: { height: border.border_size_1, backgroundColor: color.border.default },
  });
