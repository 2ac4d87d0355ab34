/*
 * Fills the general page placeholder for a cart without courses; `style` is passed through so that
 * the screen can set its height.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { EmptyCartPicture } from './EmptyCartPicture';

export const EmptyCart = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <PagePlaceholder
    image={<EmptyCartPicture />}
    title={t('cart.emptyCart')}
    description={t('cart.emptyCartDesc')}
    style={style}
  />
);
