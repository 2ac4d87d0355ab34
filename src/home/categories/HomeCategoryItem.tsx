import { AppText } from 'design-system';
import { Pressable } from 'react-native';
import type { CategoryTile } from '#/catalogue/categories/categories';
import { CategoryPicture } from './CategoryPicture';

interface HomeCategoryItemProps {
  category: CategoryTile;
  width: number;
  onPress: () => void;
}

export const HomeCategoryItem = ({ category, width, onPress }: HomeCategoryItemProps) => (
  <Pressable role="link" onPress={onPress} style={{ width, alignItems: 'center', gap: 4 }}>
    <CategoryPicture category={category} />
    <AppText variant="Title_xsm" textAlign="center" numberOfLines={2}>
      {category.name}
    </AppText>
  </Pressable>
);
