import type { ProductCard } from '#/core/records/ProductCard';

/** The key that opens a product's page: a replaced product's code leads to its successor. */
export function getProductShowKey({ id, sku }: Pick<ProductCard, 'id' | 'sku'>): string | number {
  const code = sku?.trim() ?? '';
  return code.endsWith('-old') ? code.slice(0, -'-old'.length) : id;
}
