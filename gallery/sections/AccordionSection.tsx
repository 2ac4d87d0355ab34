/*
 * Shows `BaseAccordion` twice with the same question and answer: once with an icon on its right,
 * and once in the large size and open from the start.
 */
import { AppText, BaseAccordion } from 'design-system';
import { Specimens } from '../Specimens';

const ANSWER = 'بله. پس از خرید، همیشه و از همه دستگاه‌های خود به دوره دسترسی دارید.';

export function AccordionSection() {
  return (
    <Specimens title="BaseAccordion" isColumn>
      <BaseAccordion title="آیا دسترسی به دوره همیشگی است؟" rightIcon="Questionmark">
        <AppText>{ANSWER}</AppText>
      </BaseAccordion>
      <BaseAccordion title="آیا دسترسی به دوره همیشگی است؟" size="lg" defaultOpen>
        <AppText>{ANSWER}</AppText>
      </BaseAccordion>
    </Specimens>
  );
}
