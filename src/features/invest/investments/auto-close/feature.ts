/*
 * Adds the auto-close saga, wrapped in `untilLogout`, and no state.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchInvestmentAutoClose } from './routine';

export const investmentAutoCloseFeature: Feature = {
  routines: { watchInvestmentAutoClose: untilLogout(watchInvestmentAutoClose) },
};
