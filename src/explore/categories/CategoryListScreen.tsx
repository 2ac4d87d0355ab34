/*
 * Shows the top-level categories as a page, each with its drawing, and opens the subjects of the
 * one pressed.
 */
import { Icon, useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { getCategoryAllIcon } from '#/catalogue/categories/getCategoryAllIcon';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { LineDrawing } from '#/widgets/pictures/LineDrawing';
import { ParentCategoryList } from './ParentCategoryList';

export function CategoryListScreen() {
  // The whole category goes along as the param, since CategorySub reads its `name` and `childs`
  // from there.
  const navigation = useAppNavigation();
  return (
    <ParentCategoryList
      onPress={(parent) => navigation.navigate('CategorySub', { parent })}
      renderSign={(id) => <CategorySign id={id} />}
    />
  );
}

/**
 * An id without a drawing gets a question mark.
 */
function CategorySign({ id }: { id: number }) {
  const { icon } = useTheme().color;
  const drawing = getCategoryAllIcon(id);
  return (
    <View style={signStyles.box}>
      {drawing ? (
        <LineDrawing name={drawing} size={20} color={icon.secondary} />
      ) : (
        <Icon name="Questionmark" size={28} color="secondary" />
      )}
    </View>
  );
}

/**
 * The fixed width makes the names start at the same place, whichever sign stands beside them.
 */
const signStyles = StyleSheet.create({
  box: { width: 20, height: 20, alignItems: 'center', justifyContent: 'center' },
});
