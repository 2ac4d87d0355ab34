import {
  type BottomTabBarButtonProps,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { useFocusEffect } from '@react-navigation/native';
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import { liftSnacks } from 'design-system/foundation';
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useCart } from '#/cart/CartContext';
import { useAuth } from '#/core/auth/useAuth';
import type { TabParams } from '#/core/navigation/routeParams';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { frameTab } from './frameScreen';
import { leadThroughTabs } from './leadThroughTabs';
import { tabScreens } from './tabScreens';

const Tab = createBottomTabNavigator<TabParams>();

/** From left to right; a right-to-left reader starts at Home. */
const TABS = [
  { name: 'Profile', labelKey: 'common.profile', icons: ['ProfileFill', 'Profile'] },
  { name: 'MyCourses', labelKey: 'common.myCourses', icons: ['BookFill', 'Book1'] },
  { name: 'Cart', labelKey: 'common.shoppingCart', icons: ['ShoppingCart1Fill', 'ShoppingCart1'] },
  { name: 'Categories', labelKey: 'common.categories', icons: ['CategoryFill', 'Category1'] },
  { name: 'Home', labelKey: 'common.home', icons: ['HomeFill', 'Home'] },
] as const;

/** No link, which a browser would follow by loading the page anew. */
const TabButton = ({ android_ripple, href, ref, ...props }: BottomTabBarButtonProps) => (
  <Pressable {...props} />
);

/** A label takes the place of all that stands in the tab, the badge with it. */
function CartTabButton({ 'aria-label': label, ...props }: BottomTabBarButtonProps) {
  const { length } = useCart().cart;
  return <TabButton {...props} aria-label={length > 0 ? `${label}، ${length}` : label} />;
}

export function BottomNavigation({ route }: ScreenProps<'MainStack'>) {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const [firstTab] = useState(() => (navigation.canGoBack() && route.params?.screen) || 'Home');
  const styles = useStyledTheme(createBottomNavStyles);
  // Whoever puts a course into the cart may open the cart at once.
  const { height } = styles.bar;
  useFocusEffect(useCallback(() => liftSnacks(height), [height]));

  return (
    <Tab.Navigator
      initialRouteName={firstTab}
      UNSTABLE_router={leadThroughTabs(firstTab)}
      screenLayout={frameTab}
      screenOptions={{
        headerShown: false,
        freezeOnBlur: true,
        tabBarLabelPosition: 'below-icon',
        tabBarStyle: styles.bar,
        // Above a keyboard there is little room for what one types about.
        tabBarHideOnKeyboard: true,
      }}
    >
      {TABS.map(({ name, labelKey, icons: [focusedIcon, otherIcon] }) => (
        <Tab.Screen
          key={name}
          name={name}
          component={tabScreens[name]}
          options={{
            tabBarAccessibilityLabel: t(labelKey),
            tabBarButton: name === 'Cart' ? CartTabButton : TabButton,
            tabBarLabel: ({ focused }) => (
              <AppText
                variant="Body_xsm"
                color={focused ? 'brandSelect' : 'primary'}
                numberOfLines={1}
                allowFontScaling={false}
                style={styles.label}
              >
                {t(labelKey)}
              </AppText>
            ),
            tabBarIcon: ({ focused }) => (
              <View>
                <Icon
                  name={focused ? focusedIcon : otherIcon}
                  size={20}
                  color={focused ? 'brandSelect' : 'secondary'}
                />
                {name === 'Cart' && <CartBadge />}
              </View>
            ),
          }}
          listeners={{
            tabPress: (event) => {
              if (name !== 'Profile' || isLoggedIn) return;
              event.preventDefault();
              navigation.navigate('AuthStack', { screen: 'Login' });
            },
          }}
        />
      ))}
    </Tab.Navigator>
  );
}

function CartBadge() {
  const { cart } = useCart();
  const styles = useStyledTheme(createBottomNavStyles);
  if (cart.length === 0) return null;
  return (
    <View style={styles.badge}>
      <AppText
        variant="Body_xsm"
        color="onBrand"
        textAlign="center"
        allowFontScaling={false}
        style={styles.badgeText}
      >
        {cart.length}
      </AppText>
    </View>
  );
}

/** The labels stand below the icons, a little smaller than the smallest body text. */
const LABEL_REDUCTION = 1.25;

const createBottomNavStyles = (theme: Theme) => {
  const { fontSize, lineHeight } = theme.typography.Body_xsm;
  return StyleSheet.create({
    bar: {
      height: theme.spacing.sds_64,
      paddingTop: theme.spacing.sds_0,
      paddingBottom: theme.spacing.sds_2,
      backgroundColor: theme.color.bg.primary,
    },
    label: { fontSize: fontSize / LABEL_REDUCTION, lineHeight: lineHeight / LABEL_REDUCTION },
    badge: {
      position: 'absolute',
      zIndex: 1,
      right: -theme.spacing.sds_4,
      bottom: -theme.spacing.sds_4,
      width: theme.spacing.sds_16,
      height: theme.spacing.sds_16,
      borderRadius: theme.spacing.sds_8,
      backgroundColor: theme.color.bg.brand,
    },
    badgeText: { lineHeight: theme.spacing.sds_16 },
  });
};
