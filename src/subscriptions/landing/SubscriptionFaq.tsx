/*
 * Builds the list of frequent questions from numbered translations and hands it to DropDownBox in
 * one go.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/t';
import { DropDownBox } from '#/widgets/older-kit/DropDownBox';
import { column } from './column';

/**
 * Each number needs both a faqQuestion and a faqAnswer text: 3 gives faqQuestion3 and faqAnswer3.
 * The order here is the order of the list.
 */
const NUMBERS = [1, 2, 3, 4, 5, 6, 7, 8, 9] as const;

export function SubscriptionFaq() {
  const styles = useStyledTheme(createSubscriptionFaqStyles);
  const questions = NUMBERS.map((number) => ({
    question: t(`subscription.faqQuestion${number}`),
    answer: t(`subscription.faqAnswer${number}`),
  }));
  return (
    <View style={styles.section}>
      <AppText role="heading" variant="Headline_md">
        {t('subscription.faqTitle')}
      </AppText>
      <DropDownBox data={questions} renderWithFlatList={false} />
    </View>
  );
}

/**
 * column is spread first, so the gap and the spacing after it win over its own.
 */
const createSubscriptionFaqStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    section: {
      ...column,
      gap: spacing.sds_8,
      marginTop: spacing.sds_32,
      paddingHorizontal: spacing.sds_16,
    },
  });
