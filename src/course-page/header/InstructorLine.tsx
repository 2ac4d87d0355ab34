/*
 * Names the first instructor of a product behind a label; any others are passed over.
 */
import { AppText } from 'design-system';
import { getFullName } from '#/core/getFullName';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';

/**
 * A missing or empty list leaves `first` undefined, and then the label goes as well as the name.
 */
export function InstructorLine({ instructors: [first] = [] }: Pick<Product, 'instructors'>) {
  const name = first && getFullName(first);
  if (!name) return null;
  return (
    <AppText variant="Body_sm" color="tertiary">
      {t('course.instructor')}:{' '}
      <AppText variant="Body_sm" color="secondary">
        {name}
      </AppText>
    </AppText>
  );
}
