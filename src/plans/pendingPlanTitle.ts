import { openStore } from '#/platform/keyValueStore';

/** The title of the plan that is being paid for at the bank, whose way back doesn't name it. */
const KEY = 'subscription_pending_plan_title';
const store = openStore('sorv-default-storage');

export const setPendingSubscriptionPlanTitle = (title: string) => store.set(KEY, title);
export const getPendingSubscriptionPlanTitle = () => store.getString(KEY) || undefined;
export const clearPendingSubscriptionPlanTitle = () => store.remove(KEY);
