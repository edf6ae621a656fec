/*
 * Bundles the credit slices with the routines that answer their requests. They belong together:
 * without its watcher a requested list would stay in its loading state.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchCreditProgram, watchCreditProgramDetail, watchCreditProgramSwap } from './routine';
import { creditProgram, creditProgramDetails, creditProgramSwap } from './slice';

export const creditsFeature: Feature = {
  slices: [creditProgram, creditProgramDetails, creditProgramSwap],
  routines: {
    watchCreditProgram: untilLogout(watchCreditProgram),
    watchCreditProgramDetail: untilLogout(watchCreditProgramDetail),
    watchCreditProgramSwap: untilLogout(watchCreditProgramSwap),
  },
};
