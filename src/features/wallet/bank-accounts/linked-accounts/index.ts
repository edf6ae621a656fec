/** Bank accounts that the user has linked: payments to them are seen by themselves. */
import type { Feature } from '@/core/store';
import { watchP2pBanking } from './routine';
import { p2pBankingSlice } from './slice';

export { linkedAccountName } from './accountNumber';
export { P2pBanking } from './P2pBanking';
export { p2pBankingSlice, watchP2pBanking };

export const p2pBankingFeature: Feature = { slices: [p2pBankingSlice], routines: { watchP2pBanking } };
