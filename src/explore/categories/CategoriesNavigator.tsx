/*
 * Stacks two screens, the categories and the subjects of one. The pressed category travels whole
 * as the param `parent`, which gives the second screen both its title and its rows. The initial `{
 * id: 0 }` keeps the title from reading a name off a missing parent.
 */
import { createStackNavigator } from '@react-navigation/stack';
import type { CategoryParams } from '#/core/navigation/routeParams';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { CategoryListScreen } from './CategoryListScreen';
import { CategorySubScreen } from './CategorySubScreen';

const Stack = createStackNavigator<CategoryParams>();

/** Stands in a tab and as a page: from its list, the way back leads out of it. */
export const CategoriesNavigator = () => (
  <Stack.Navigator
    screenOptions={{
      cardStyle: { flex: 1 },
      // Replaces the stack's own header; of a screen's options only the title reaches it.
      header: ({ options }) => (
        <AppHeader back textAlign="right" options={{ headerTitle: options.title }} />
      ),
    }}
  >
    <Stack.Screen
      name="CategoryList"
      component={CategoryListScreen}
      options={{ title: t('common.categories') }}
    />
    <Stack.Screen
      name="CategorySub"
      component={CategorySubScreen}
      initialParams={{ parent: { id: 0 } }}
      options={({ route }) => ({ title: route.params.parent.name })}
    />
  </Stack.Navigator>
);
