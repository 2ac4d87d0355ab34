import {
  AppButton,
  AppText,
  Icon,
  IconButton,
  type Theme,
  toPersianDigits,
  useStyledTheme,
} from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from '#/core/records/Question';
import { limitText } from '#/editor/rendered/limitText';
import { RenderQuillHtml } from '#/editor/rendered/RenderQuillHtml';
import { t } from '#/texts/t';
import { Plate } from '#/widgets/Plate';
import { LikeButton } from './LikeButton';
import { PendingBox } from './PendingBox';
import { canBeEdited } from './posts';
import { QuestionReplies } from './QuestionReplies';
import { flattenReplies, getQuestionDisplay, getUserDisplayName } from './questionContent';
import type { PendingNotice } from './useQuestionActions';

interface QuestionCardProps {
  question: Question;
  /** Of posts of the user's own, by id. */
  pendingNotices: Record<number, PendingNotice>;
  /** Its replies are shown. */
  expanded?: boolean;
  onToggleExpand: (id: number) => void;
  onMorePress: (id: number) => void;
  /** Gets the reply's id, then the question's. */
  onReplyMorePress: (id: number, questionId: number) => void;
  onReplyPress: (id: number) => void;
  /** For the question and its replies alike. */
  onLikePress: (post: Question) => Promise<void>;
}

export const QuestionCard = memo(function QuestionCard({
  question,
  pendingNotices,
  expanded = false,
  onToggleExpand,
  onMorePress,
  onReplyMorePress,
  onReplyPress,
  onLikePress,
}: QuestionCardProps) {
  const styles = useStyledTheme(createQuestionCardStyles);
  const { title, body } = getQuestionDisplay(question);
  const replies = flattenReplies(question);
  const replyCount = question.answers_count || replies.length;
  const notice = pendingNotices[question.id];

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Plate size={24} color="brandLight" radius={4}>
          <Icon name="Questionmark" size={16} color="brand" />
        </Plate>
        <View style={styles.text}>
          {!!title && <AppText variant="Title_lg">{limitText(title)}</AppText>}
          <RenderQuillHtml html={body} />
        </View>
      </View>
      <View style={styles.footer}>
        <AppText variant="Body_xsm" color="secondary" numberOfLines={1} style={styles.author}>
          {getUserDisplayName(question.user, t('common.sorvendaStudent'))}
        </AppText>
        {!question.isUserQuestion && (
          <AppButton
            appearance="textAction"
            title={t('access.qaTab.reply')}
            iconRight="ReplyShareLeft1"
            onPress={() => onReplyPress(question.id)}
          />
        )}
        {canBeEdited(question) && (
          <IconButton
            icon="Infomenu1"
            size="sm"
            accessibilityLabel={t('access.qaTab.options')}
            onPress={() => onMorePress(question.id)}
          />
        )}
        <LikeButton post={question} onLikePress={onLikePress} />
      </View>
      {(notice === 'created' || notice === 'edited') && (
        <View style={styles.notice}>
          <PendingBox
            text={t(
              notice === 'created' ? 'access.qaTab.questionPending' : 'access.qaTab.editPending',
            )}
          />
        </View>
      )}
      {replyCount > 0 && (
        <View style={[styles.replies, expanded && styles.expanded]}>
          {expanded && (
            <QuestionReplies
              replies={replies}
              pendingNotices={pendingNotices}
              onMorePress={(id) => onReplyMorePress(id, question.id)}
              onLikePress={onLikePress}
            />
          )}
          <AppButton
            variant="neutral"
            appearance="textAction"
            title={
              expanded
                ? t('access.qaTab.closeReplies')
                : t('access.qaTab.viewReplies', { n: toPersianDigits(String(replyCount)) })
            }
            iconRight={expanded ? 'ArrowUp2' : 'ArrowDown2'}
            onPress={() => onToggleExpand(question.id)}
            style={styles.expandButton}
          />
        </View>
      )}
    </View>
  );
});

/** Of the badge and the room around it: what stands below lines up with the text beside it. */
const TEXT_INDENT = 44;

const createQuestionCardStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      overflow: 'hidden',
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
      backgroundColor: color.bg.primary,
    },
    header: {
      flexDirection: 'row-reverse',
      gap: spacing.sds_8,
      padding: spacing.sds_12,
      paddingBottom: spacing.sds_4,
    },
    text: { flex: 1, gap: spacing.sds_4 },
    footer: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      paddingRight: TEXT_INDENT,
      paddingLeft: spacing.sds_8,
      paddingBottom: spacing.sds_8,
    },
    author: { flex: 1 },
    notice: { paddingHorizontal: spacing.sds_12, paddingBottom: spacing.sds_12 },
    replies: {
      borderTopWidth: border.border_size_1,
      borderColor: color.border.default,
      paddingHorizontal: spacing.sds_12,
    },
    expanded: { backgroundColor: color.canvas.primary },
    expandButton: { alignSelf: 'center', marginVertical: spacing.sds_4 },
  });
