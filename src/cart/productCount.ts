/*
 * Writes the number of products with separated thousands and Persian digits, taking it from the
 * cart's static data.
 */
import { ThousandSeparator } from 'design-system';
import { toPersianNumbers } from '#/core/digits';
import { useCart } from './CartContext';

/** Shown until the platform has told its own. */
export const DEFAULT_COUNT_OF_PRODUCTS = 17_000;

/**
 * Only undefined brings the default; null and 0 don't.
 */
export const formatProductCount = (count: number | string = DEFAULT_COUNT_OF_PRODUCTS) =>
  toPersianNumbers(ThousandSeparator(count));

export const useFormattedProductCount = () =>
  formatProductCount(useCart().staticData?.statistics?.countOfProducts);
