/*
 * Runs the fund money routine in the store until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchEarnFundItem } from './routine';

export const earnFundMoneyFeature: Feature = { routines: { earnFundItem: untilLogout(watchEarnFundItem) } };
