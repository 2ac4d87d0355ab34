import type { Order, OrderProduct } from '#/core/records/Order';
import type { ProductPictures } from '#/core/records/ProductPictures';

const MAX_VISIBLE = 2;

/** A course of the order history with its pictures where every other course has them. */
type OrderThumbnail = ProductPictures & { id: number; title?: string };

/** The pictures that stand for an order, and how many courses have none there. */
export function getOrderThumbnailData({ products = [] }: Order): {
  visible: OrderThumbnail[];
  remaining: number;
} {
  return {
    visible: products.slice(0, MAX_VISIBLE).map(toThumbnail),
    remaining: Math.max(0, products.length - MAX_VISIBLE),
  };
}

const toThumbnail = ({ id, name, image, ...featured }: OrderProduct): OrderThumbnail => ({
  id,
  title: name,
  png_image: image?.png,
  svg_image: image?.svg,
  png_featured_image: featured.png_featured_image || image?.png_featured,
  svg_featured_image: featured.svg_featured_image || image?.svg_featured,
});
