/*
 * Shows the cart, or what stands in for an empty one, from the state that `useCartScreen` holds. A
 * press on a line's remove button calls `removal.ask`, which brings up the confirmation sheet;
 * only its accept button calls `removal.accept`. While the removal runs, the sheet's button shows
 * progress, a line appears over the list and the way to the checkout is disabled.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { Fragment } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { MostViewSection } from '#/catalogue/sections/MostViewSection';
import { SuggestedSection } from '#/catalogue/sections/SuggestedSection';
import { t } from '#/texts/t';
import { AppHeader } from '#/widgets/AppHeader';
import { AwaitedContent } from '#/widgets/AwaitedContent';
import { ProgressLine } from '#/widgets/ProgressLine';
import { ConfirmationSheet } from '#/widgets/sheets/ConfirmationSheet';
import { TotalBar } from '../TotalBar';
import { CartItem } from './CartItem';
import { CartRecommendations } from './CartRecommendations';
import { EmptyCart } from './EmptyCart';
import { useCartScreen } from './useCartScreen';

/** The tab that lists what the user means to buy. */
export function CartScreen() {
  const cartScreen = useCartScreen();
  // The sheet stands beside `CartBody`, not in it, so it stays mounted when the last course goes
  // and the body changes to the empty cart.
  const { removal } = cartScreen;

  return (
    <>
      <AppHeader options={{ headerTitle: t('common.shoppingCart') }} />
      <CartBody {...cartScreen} />
      <ConfirmationSheet
        visible={removal.isAsked}
        description={t('cart.removeCartDesc')}
        acceptButton={{
          title: t('profile.deleteCourse'),
          inProgress: removal.isRunning,
          onPress: removal.accept,
        }}
        rejectButton={{ title: t('common.no'), onPress: removal.cancel }}
      />
    </>
  );
}

function CartBody({
  cart,
  total,
  request,
  isLoggedIn,
  removal,
  goOn,
}: ReturnType<typeof useCartScreen>) {
  const styles = useStyledTheme(createCartScreenStyles);

  // The request's state matters only here: an empty list alone doesn't tell whether the cart has
  // come, so `AwaitedContent` gets that state too. With courses in the cart, the list stays
  // whatever the request does. A guest gets the most viewed courses, as suggestions are asked for
  // only after login.
  if (cart.length === 0) {
    return (
      <AwaitedContent {...request}>
        <ScrollView contentContainerStyle={styles.empty}>
          <EmptyCart style={styles.placeholder} />
          {isLoggedIn ? <SuggestedSection /> : <MostViewSection showSegments={false} />}
        </ScrollView>
      </AwaitedContent>
    );
  }
  // Dividers stand before each course but the first, so three courses have two. The bar's button
  // calls `goOn` for guests and users alike; only its title and icon tell them apart. For a user,
  // the spread of `false` adds no props, which leaves the bar without the note about logging in.
  return (
    <>
      {removal.isRunning && <ProgressLine />}
      <ScrollView contentContainerStyle={styles.content}>
        <View style={styles.card}>
          {cart.map((course, index) => (
            <Fragment key={course.id}>
              {index > 0 && <View style={styles.divider} />}
              <CartItem course={course} onDeletePress={removal.ask} />
            </Fragment>
          ))}
        </View>
        <CartRecommendations />
      </ScrollView>
      <TotalBar
        amount={total}
        primaryButton={{
          ...(isLoggedIn
            ? { title: t('cart.registerOrder'), iconLeft: 'ArrowLeft' }
            : { title: t('cart.loginReg'), iconLeft: 'Login' }),
          disabled: removal.isRunning,
          onPress: goOn,
        }}
        {...(!isLoggedIn && {
          description: t('cart.loginRegDesc'),
          descriptionIcon: { name: 'DangerCircle', size: 20, color: 'tertiary' },
        })}
      />
    </>
  );
}

/**
 * `flexGrow` on `empty` lets the content fill the screen when it is shorter. `placeholder` is
 * handed down through `EmptyCart` and holds back the growth there, so that the space is left below
 * the courses.
 */
const createCartScreenStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    empty: { flexGrow: 1, paddingBottom: spacing.sds_16 },
    // As high as its content, under which the courses begin.
    placeholder: { flexGrow: 0, flexBasis: 'auto', paddingTop: spacing.sds_32 },
    content: { paddingTop: spacing.sds_16, paddingBottom: spacing.sds_16 },
    card: {
      marginHorizontal: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
    divider: { height: border.border_size_1, backgroundColor: color.border.divider },
  });
