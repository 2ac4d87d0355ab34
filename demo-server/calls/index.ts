import type { CallTable } from '../call';
import { campaignCalls } from './campaigns';
import { cartCalls } from './cart';
import { catalogueCalls } from './catalogue';
import { commonCalls } from './common';
import { discussionCalls } from './discussions';
import { examCalls } from './exams';
import { exploreCalls } from './explore';
import { folderCalls } from './folders';
import { homeCalls } from './home';
import { learningPathCalls } from './learningPaths';
import { orderCalls } from './orders';
import { ownCourseCalls } from './ownCourses';
import { profileCalls } from './profile';
import { signInCalls } from './signIn';
import { subscriptionCalls } from './subscriptions';
import { supportCalls } from './support';
import { walletCalls } from './wallet';

/** The platform's calls, one table for each subsystem. */
export const calls: CallTable = {
  ...commonCalls,
  ...signInCalls,
  ...homeCalls,
  ...catalogueCalls,
  ...exploreCalls,
  ...cartCalls,
  ...orderCalls,
  ...subscriptionCalls,
  ...ownCourseCalls,
  ...examCalls,
  ...folderCalls,
  ...discussionCalls,
  ...profileCalls,
  ...supportCalls,
  ...campaignCalls,
  ...learningPathCalls,
  ...walletCalls,
};
