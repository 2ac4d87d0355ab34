import type { CallTable } from '../call';
import { commonCalls } from './common';

export const calls: CallTable = {
  ...commonCalls,
};
