import { rootRoutes } from './rootRoutes';

const subjectOf = (page: string, params: object) =>
  rootRoutes.find(({ name }) => name === page)?.getId({ params });
const course = (id: number) => ({ product: { id }, user: {} });

// Pages keep a coupon, a reader's place or a verdict for as long as they are the same one.
test.each([
  ['SubscriptionCheckout', { planId: 9 }, { planId: 10 }],
  ['PaymentStatus', { id: 7, status: 'false' }, { id: 7, status: 'true' }],
  ['Notes', { course: course(1) }, { course: course(2) }],
  ['TextLesson', { course: course(1), step: { id: 3 } }, { course: course(1), step: { id: 4 } }],
])('%s is another page for another subject', (page, one, other) => {
  expect(subjectOf(page, one)).not.toBe(subjectOf(page, other));
});

test('a course stays the same page from wherever it is opened, and for whichever lesson', () => {
  const lesson = { step: { id: 3 } };
  expect(subjectOf('ProductAccess', { productId: '25' })).toBe(
    subjectOf('ProductAccess', { productId: 25, videoLesson: lesson }),
  );
});
