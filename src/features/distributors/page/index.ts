/*
 * Offers the page as one module: the component as default export, and beside it the features it
 * relies on for state and requests and the names of its word groups. The tests open this same
 * module through `openPage`.
 */
import { postsListFeature } from '@/features/forum/posts';
import { referralProgramFeature } from '@/features/rewards/referral-program/feature';
import type { PageModule } from '@/navigation';
import { creditsFeature } from '../learn-and-earn/credits';
import { learnAndEarnFeature } from '../learn-and-earn/feature';
import { mlmFeature } from '../profile/feature';
import { mlmHomePageLaeSharingsFeature } from './sharings/feature';

export { MlmPage as default } from './MlmPage';
export const features: PageModule['features'] = [
  mlmFeature,
  mlmHomePageLaeSharingsFeature,
  learnAndEarnFeature,
  creditsFeature,
  postsListFeature,
  referralProgramFeature,
];
export const words: PageModule['words'] = [
  'distributors',
  'account',
  'forum',
  'navigationHeader',
  'verification',
  'wallet',
];
