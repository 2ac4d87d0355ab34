/*
 * Stacks a course's cover, what the card lays over it and the bookmark button. The button is keyed
 * by the course's id, so a recycled card mounts a new one with that course's own is_favorite.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { getProductPngImage } from '#/core/product/getProductPngImage';
import type { ProductCard } from '#/core/records/ProductCard';
import { ProductImage } from '#/widgets/ProductImage';
import { FavoriteButton } from '../favorites/FavoriteButton';

interface CoursePictureProps {
  course: ProductCard;
  /** Of the picture, whose size it gives. */
  style: StyleProp<ViewStyle>;
  /**
   * Drawn after the cover and before the bookmark, which lies on top where they overlap.
   */
  children?: ReactNode;
}

/** A course's cover with the user's bookmark on it. */
export const CoursePicture = ({ course, style, children }: CoursePictureProps) => (
  <View>
    <ProductImage uri={getProductPngImage(course)} style={style} />
    {children}
    <FavoriteButton
      key={course.id}
      productId={course.id}
      defaultState={course.is_favorite}
      isOnPicture
    />
  </View>
);
