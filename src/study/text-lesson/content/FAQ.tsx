/*
 * Lists questions with their answers under an intro, with the first one marked as open.
 */
import { commonStyles } from 'design-system';
import { View } from 'react-native';
import type { FaqItem } from '#/core/records/CourseStep';
import { t } from '#/texts/t';
import { FAQBox } from './FAQBox';
import { TextPage } from './TextPage';

/**
 * The index is the key, so two equal questions don't clash, but state inside a box belongs to its
 * place.
 */
export const FAQ = ({ items }: { items: FaqItem[] }) => (
  <TextPage intro={t('access.faqDescription')}>
    <View style={commonStyles.gap12}>
      {items.map(({ question, answer }, index) => (
        <FAQBox
          key={String(index)}
          question={question}
          answer={answer}
          isOpen={index === 0}
          textAlign="right"
        />
      ))}
    </View>
  </TextPage>
);
