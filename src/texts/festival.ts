/**
 * Persian texts for the discount festival. Texts with <bold> tags are typed as marked ones, which
 * `t` refuses and `MarkedText` draws; the one with {{name}} alone goes through `t` with its value.
 */
export const festival = {
  amazing_first_line: 'با <bold>{{price}}</bold> هر چی می خوای یاد بگیر!',
  amazing_second_line: '<bold>{{count}}</bold> آموزش از سوروندا، تنها با <bold>{{price}}</bold>!',
  discount_header_line:
    'در این طرح شما می توانید هر کدام از آموزش‌های مورد نظر خود را با <bold>{{discount}}</bold> تخفیف دریافت نمایید.',
  discount_festival: 'جشنواره تخفیف',
  most_festival_favorite_products: 'آموزش‌های پرمخاطب {{name}}',
  language: 'زبان',
  engineering: 'مهندسی',
  programming: 'برنامه‌نویسی',
  newest: 'جدیدترین',
  mostViewed: 'پرمخاطب',
  tutorials: 'آموزش‌های',
  amazing: 'شگفتی',
  percent: 'درصد',
} as const;
