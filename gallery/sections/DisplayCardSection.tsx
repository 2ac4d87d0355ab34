/*
 * Shows the design system's display cards, which take plain props and not a course record. One
 * sample course is spread into the grid and list cards for each variant, so the differences seen
 * between cards come from the variant. Learning path and instructor cards follow.
 */
import { HowToLearnCard, InstructorCard, ProductCardGrid, ProductCardList } from 'design-system';
import { Specimens } from '../Specimens';

/**
 * The prices and the percentage are separate values that must be kept in step by hand: 1,500,000
 * less 30 % is 1,050,000. Duration and author are ready-made text.
 */
const COURSE = {
  title: 'آموزش برنامه‌نویسی پایتون از پایه تا ساخت نخستین پروژه',
  duration: '۱۲ ساعت',
  author: 'مریم احمدی',
  price: 1_050_000,
  oldPrice: 1_500_000,
  discountPercentage: 30,
  progress: 40,
  hasCertificate: true,
  isOwned: true,
};

/**
 * Used for both the grid and the list. In the list, 'default' alone is given an onClose handler,
 * so cards with and without one stand side by side.
 */
const VARIANTS = [
  'default',
  'Discount',
  'festival',
  'free',
  'upcoming',
  'start_learning',
  'continue_learning',
  'rate',
  'completed',
  'certificate',
] as const;

export function DisplayCardSection() {
  return (
    <>
      <Specimens title="ProductCardGrid">
        {VARIANTS.map((variant) => (
          <ProductCardGrid key={variant} {...COURSE} variant={variant} />
        ))}
      </Specimens>
      <Specimens title="ProductCardList" isColumn>
        {VARIANTS.map((variant) => (
          <ProductCardList
            key={variant}
            {...COURSE}
            variant={variant}
            studentsCount="۲۳۰ دانشجو"
            onClose={variant === 'default' ? () => {} : undefined}
          />
        ))}
      </Specimens>
      <Specimens title="HowToLearnCard, InstructorCard" isColumn>
        <HowToLearnCard
          data={{
            slug: 'data',
            title: 'چگونه تحلیلگر داده شویم؟',
            imageUrl: '',
            coursesCount: 1000,
            studentsCount: 15400,
          }}
        />
        {(['large', 'small'] as const).map((size) => (
          <InstructorCard
            key={size}
            size={size}
            category="data-science"
            name="دکتر مریم احمدی"
            title="پژوهشگر علم داده"
            coursesCount={12}
            studentsCount={23000}
          />
        ))}
        <InstructorCard size="small" category="language" name="سارا کریمی" title="مدرس زبان" />
      </Specimens>
    </>
  );
}
