import {
  AppBadge,
  AppText,
  commonStyles,
  Icon,
  IconButton,
  type Theme,
  useStyledTheme,
} from 'design-system';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Question } from '#/core/records/Question';
import { RenderQuillHtml } from '#/editor/rendered/RenderQuillHtml';
import { t } from '#/texts/t';
import { Plate } from '#/widgets/Plate';
import { LikeButton } from './LikeButton';
import { PendingBox } from './PendingBox';
import { canBeEdited } from './posts';
import { getUserDisplayName } from './questionContent';

interface QuestionReplyProps {
  reply: Question;
  isPending: boolean;
  onMorePress: (id: number) => void;
  onLikePress: (reply: Question) => Promise<void>;
}

export const QuestionReply = memo(function QuestionReply({
  reply,
  isPending,
  onMorePress,
  onLikePress,
}: QuestionReplyProps) {
  const styles = useStyledTheme(createQuestionReplyStyles);
  return (
    <View style={styles.reply}>
      <View style={styles.header}>
        <Plate size={24} color="tertiary">
          <Icon name="Profile" size={15} color="tertiary" />
        </Plate>
        <AppText variant="Body_xsm" color="secondary" numberOfLines={1} style={styles.name}>
          {getUserDisplayName(reply.user, t('common.sorvendaStudent'))}
        </AppText>
        {reply.isTeacher && (
          <AppBadge label={t('access.instructor')} size="sm" style={styles.badge} />
        )}
        <View style={commonStyles.flex1} />
        {canBeEdited(reply) && (
          <IconButton
            icon="Infomenu1"
            size="sm"
            accessibilityLabel={t('access.qaTab.options')}
            onPress={() => onMorePress(reply.id)}
          />
        )}
        <LikeButton post={reply} onLikePress={onLikePress} />
      </View>
      <RenderQuillHtml html={reply.content} />
      {isPending && <PendingBox text={t('access.qaTab.replyPending')} />}
    </View>
  );
});

const createQuestionReplyStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    reply: {
      gap: spacing.sds_8,
      paddingVertical: spacing.sds_12,
      paddingRight: spacing.sds_12,
    },
    header: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    name: { flexShrink: 1 },
    badge: { alignSelf: 'center' },
  });
