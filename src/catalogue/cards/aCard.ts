import type { ProductCard } from '#/core/records/ProductCard';

/** A paid, published course as lists carry it, with what a test is about. */
export const aCard = (details: Partial<ProductCard> = {}): ProductCard => ({
  id: 7,
  title: 'پایتون',
  status: 'published',
  price: 100_000,
  ...details,
});
