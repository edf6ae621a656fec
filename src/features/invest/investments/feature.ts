import { type Feature, untilLogout } from '@/core/store';
import { watchInvestmentsList } from './routine';
import { investmentsList } from './slice';

/** Everything that investments have in common: the details page works with it too. */
export const investmentsListFeature: Feature = {
  slices: [investmentsList],
  routines: { watchInvestmentsList: untilLogout(watchInvestmentsList) },
};
