import { AppBadge, commonStyles } from 'design-system';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { getFullName } from '#/core/getFullName';
import type { Question } from '#/core/records/Question';
import { RenderQuillHtml } from '#/editor/rendered/RenderQuillHtml';
import { t } from '#/texts/t';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { LikeCount } from './LikeCount';

interface RenderChildCommentProps {
  question: Question;
  productId: number | string;
  /** No line leads on from it. */
  lastItem: boolean;
  onLikeChanged: (id: number) => void;
  onDeletePress: (id: number) => void;
}

/** A reply in the thread under its question. */
export function RenderChildComment({
  question,
  productId,
  lastItem,
  onLikeChanged,
  onDeletePress,
}: RenderChildCommentProps) {
  const styles = useStyledTheme(createRenderChildCommentStyles);
  return (
    <View style={styles.row}>
      <View style={styles.connector}>
        <View style={styles.dot} />
        {!lastItem && <View style={styles.line} />}
      </View>
      <View style={styles.reply}>
        <RenderQuillHtml html={question.content} />
        <View style={styles.info}>
          <NativeAppText numberOfLines={1} style={styles.author}>
            {getFullName(question.user ?? {})}
          </NativeAppText>
          {question.isTeacher && (
            <AppBadge label={t('access.instructor')} size="sm" style={styles.badge} />
          )}
          <View style={commonStyles.flex1} />
          <LikeCount post={question} productId={productId} onLikeChanged={onLikeChanged} />
          {question.isUserQuestion && (
            <TouchableOpacity
              accessibilityRole="button"
              aria-label={t('access.deleteAnswer')}
              hitSlop={12}
              onPress={() => onDeletePress(question.id)}
            >
              <Icon name="trash-can" size={16} />
            </TouchableOpacity>
          )}
        </View>
      </View>
    </View>
  );
}

const createRenderChildCommentStyles = ({ color, spacing }: AppTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', gap: spacing.sizeSpacing3 },
    connector: { alignItems: 'center', paddingTop: spacing.sizeSpacing2 },
    dot: { width: 9, height: 9, borderRadius: 3, backgroundColor: color.text.icon },
    line: { flex: 1, width: 1, backgroundColor: color.divider },
    reply: { flex: 1, gap: spacing.sizeSpacing2, paddingBottom: spacing.sizeSpacing6 },
    info: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sizeSpacing3 },
    author: { flexShrink: 1 },
    badge: { alignSelf: 'center' },
  });
