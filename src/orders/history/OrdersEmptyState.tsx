import { InvitationToLearn } from '#/catalogue/sections/InvitationToLearn';
import { t } from '#/texts/t';
import { NoOrdersPicture } from './NoOrdersPicture';

/** Invites whoever has never ordered anything to start learning. */
export const OrdersEmptyState = () => (
  <InvitationToLearn
    image={<NoOrdersPicture />}
    title={t('profile.emptyOrdersTitle')}
    description={t('profile.emptyOrdersDescription')}
  />
);
