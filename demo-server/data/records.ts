/*
 * Tightens the app's record types for the server's own data, so that code here can read fields
 * without checking for gaps. Nothing is checked at run time.
 */
import type { CheckoutFinancial as Financial } from '../../src/core/records/CheckoutDetail';
import type * as app from '../../src/core/records/CourseChapter';
import type { Product as AppProduct, ProductDuration } from '../../src/core/records/Product';
import type { SubscriptionPlan as Plan } from '../../src/core/records/SubscriptionPlan';
import type { SampleInstructor } from './instructors';

/** The server holds its records whole, where the app must expect gaps. */
type Whole<Item, Fields extends keyof Item> = Item & Required<Pick<Item, Fields>>;

/**
 * Fields that aren't listed stay as optional as the app has them.
 */
export interface Product
  extends Whole<
    AppProduct,
    'slug' | 'title' | 'price' | 'rating' | 'sold_count' | 'jobCount' | 'categories'
  > {
  duration: Required<ProductDuration>;
  instructors: SampleInstructor[];
}
/**
 * Required reaches only the top level; nested records keep their optional fields.
 */
export type CourseChapter = Required<app.CourseChapter>;
export type CheckoutFinancial = Required<Financial>;
export type SubscriptionPlan = Required<Plan>;
