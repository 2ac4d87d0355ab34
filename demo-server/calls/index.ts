import type { CallTable } from '../call';
import { catalogueCalls } from './catalogue';
import { commonCalls } from './common';
import { homeCalls } from './home';

export const calls: CallTable = {
  ...commonCalls,
  ...catalogueCalls,
  ...homeCalls,
};
