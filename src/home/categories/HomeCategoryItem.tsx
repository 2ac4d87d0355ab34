/*
 * Draws one category as a picture above its name, in the width that the strip gives it, and opens
 * the category's page on a press.
 */
import { AppText } from 'design-system';
import { TouchableOpacity } from 'react-native';
import type { CategoryTile } from '#/catalogue/categories/categories';
import { findAddress } from '#/core/navigation/linkTable';
import { type Destination, useAppNavigation } from '#/core/navigation/useAppNavigation';
import { asLink } from '#/platform/asLink';
import { CategoryPicture } from './CategoryPicture';

export function HomeCategoryItem({ category, width }: { category: CategoryTile; width: number }) {
  const navigation = useAppNavigation();
  // The link's address and the press share this one destination, so they can't lead to different
  // pages.
  const page: Destination = ['HowToLearn', { slug: category.slug }];
  // onPress comes after the spread link props, so it wins over one among them.
  return (
    <TouchableOpacity
      activeOpacity={0.75}
      {...asLink(() => findAddress(page))}
      onPress={() => navigation.navigate(...page)}
      style={{ width, alignItems: 'center', gap: 4 }}
    >
      <CategoryPicture category={category} />
      <AppText variant="Title_xsm" textAlign="center" numberOfLines={2}>
        {category.name}
      </AppText>
    </TouchableOpacity>
  );
}
