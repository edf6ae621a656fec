/*
 * Puts the state and the watchers of all login steps into one feature, so that a page registering
 * it can pass from one step to the next without adding more.
 */
import type { Feature } from '@/core/store';
import { watchLogin } from './landing/routine';
import { watchLoginReferral } from './referral/routine';
import { watchLoginReferralJoin } from './referral-join/routine';
import { loginSlice, referralJoinSlice } from './slice';
import { watchLoginToken } from './token/routine';
import { watchLoginUsername } from './username/routine';
import { loginUsernameSlice } from './username/slice';

export const loginFeature: Feature = {
  slices: [loginSlice, referralJoinSlice, loginUsernameSlice],
  routines: { watchLogin, watchLoginUsername, watchLoginReferral, watchLoginReferralJoin, watchLoginToken },
};
