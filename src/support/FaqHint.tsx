/*
 * Writes one sentence from three translated pieces, of which the middle one opens the
 * `CommonQuestions` screen.
 */
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { asLink } from '#/platform/asLink';
import { t } from '#/texts/t';
import type { AppTextProps } from '#/widgets/older-kit/AppText';
import { NativeAppText } from '#/widgets/older-kit/NativeAppText';

/** Asks to look for an answer first; the name of the questions leads to them. */
export function FaqHint(look: Pick<AppTextProps, 'textAlign' | 'style'>) {
  const navigation = useAppNavigation();
  // The link is nested inside the outer text, so it wraps with the sentence like any other words.
  // A caller's `look` reaches the outer text alone.
  return (
    <NativeAppText variant="Caption01" {...look}>
      {t('profile.supportDecsPart1')}
      <NativeAppText
        {...asLink()}
        variant="Caption01"
        color="primary"
        onPress={() => navigation.navigate('CommonQuestions')}
        style={{ textDecorationLine: 'underline' }}
      >
        {t('profile.frequentlyQuestions')}
      </NativeAppText>
      {t('profile.supportDecsPart2')}
    </NativeAppText>
  );
}
