import { type Feature, untilLogout } from '@/core/store';
import { watchEarnFundsList } from './routine';
import { earnFundsList } from './slice';

export const earnFundsFeature: Feature = {
  slices: [earnFundsList],
  routines: { earnFundsList: untilLogout(watchEarnFundsList) },
};
