import { AppText } from 'design-system';
import { TouchableOpacity } from 'react-native';
import type { CategoryTile } from '#/catalogue/categories/categories';
import { CategoryPicture } from './CategoryPicture';

interface HomeCategoryItemProps {
  category: CategoryTile;
  width: number;
  onPress: () => void;
}

export const HomeCategoryItem = ({ category, width, onPress }: HomeCategoryItemProps) => (
  <TouchableOpacity
    activeOpacity={0.75}
    role="link"
    onPress={onPress}
    style={{ width, alignItems: 'center', gap: 4 }}
  >
    <CategoryPicture category={category} />
    <AppText variant="Title_xsm" textAlign="center" numberOfLines={2}>
      {category.name}
    </AppText>
  </TouchableOpacity>
);
