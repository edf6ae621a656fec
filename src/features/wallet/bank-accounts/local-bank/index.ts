/** The banks of each country, and whose an account is. */
import type { Feature } from '@/core/store';
import { watchLocalBank } from './routine';
import { localBankSlice } from './slice';

export { selectBankAccountHolder, selectBankNames, selectBanksLoading } from './slice';
export { localBankSlice, watchLocalBank };

export const localBankFeature: Feature = { slices: [localBankSlice], routines: { watchLocalBank } };
