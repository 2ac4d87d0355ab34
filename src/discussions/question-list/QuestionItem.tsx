import { commonStyles } from 'design-system';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Question } from '#/core/records/Question';
import { RenderQuillHtml } from '#/editor/rendered/RenderQuillHtml';
import { t } from '#/texts/t';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { Icon } from '#/widgets/older-kit/Icon';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { canBeEdited } from '../questions/posts';
import { authorOf } from './authorOf';
import { LikeCount } from './LikeCount';
import { QuestionBadge } from './QuestionBadge';

interface QuestionItemProps {
  question: Question;
  productId: number | string;
  onMorePress: () => void;
  onLikeChanged: (id: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A question in the list; opens its own page. */
export function QuestionItem({
  question,
  productId,
  onMorePress,
  onLikeChanged,
  style,
}: QuestionItemProps) {
  const styles = useStyledTheme(createQuestionItemStyles);
  const navigation = useAppNavigation();
  const { isUserQuestion, replies = [] } = question;
  const open = () => navigation.navigate('SingleQuestion', { question, productId });

  return (
    <TouchableOpacity activeOpacity={0.75} onPress={open} style={[styles.card, style]}>
      <View style={styles.row}>
        <QuestionBadge isOwn={isUserQuestion} />
        <View style={commonStyles.flex1}>
          <RenderQuillHtml html={question.content} />
        </View>
        {canBeEdited(question) && (
          <TouchableOpacity
            accessibilityRole="button"
            aria-label={t('access.qaTab.options')}
            hitSlop={12}
            onPress={onMorePress}
          >
            <Icon name="ellipsis-vertical" />
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.info}>
        <NativeAppText style={commonStyles.flex1} numberOfLines={1}>
          {authorOf(question)}
        </NativeAppText>
        <LikeCount
          // The list draws another question in this row next: a like that is on its way isn't of that one.
          key={question.id}
          post={question}
          productId={productId}
          onLikeChanged={onLikeChanged}
          showsProgress
        />
      </View>
      {replies.length === 0 ? (
        <NativeAppText variant="Caption01" color="body2">
          {t(isUserQuestion ? 'access.hasNotAnswer' : 'access.firstPersonToQuestion')}
        </NativeAppText>
      ) : (
        <AppButton
          variant="text"
          title={t('product.openComment', { n: replies.length })}
          iconLeft="chevron-left"
          onPress={open}
        />
      )}
    </TouchableOpacity>
  );
}

const createQuestionItemStyles = ({ color, radii, spacing }: AppTheme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sizeSpacing3,
      padding: spacing.sizeSpacing4,
      borderWidth: 1,
      borderColor: color.border,
      borderRadius: radii.sizeRadiiXl,
      backgroundColor: color.background,
    },
    row: { flexDirection: 'row-reverse', gap: spacing.sizeSpacing3 },
    info: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sizeSpacing3 },
  });
