/*
 * Tells that the search matched no order, for an account that isn't known to be empty.
 */
import { t } from '#/texts/t';
import { PagePlaceholder } from '#/widgets/PagePlaceholder';
import { SearchPicture } from '#/widgets/pictures/SearchPicture';

export const OrdersSearchEmptyState = () => (
  <PagePlaceholder
    image={<SearchPicture width={180} height={180} />}
    title={t('profile.ordersSearchNoResult')}
  />
);
