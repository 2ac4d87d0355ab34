import type { CallTable } from '../call';

export const commonCalls: CallTable = {
  'GET v1/layout': () => ({
    data: { cart: [], sorv_festival: [{ is_active: false, fab_first_title: '' }] },
  }),
};
