/*
 * Keeps the figures of Kovra mining, how far a press on the mine button has got, and the popup for
 * afterwards. The routine's actions fill it. A press goes from `sent` or `code sent` to `mined`,
 * to `needs code` or back to `none`.
 */
import type { Amount } from '@/core/market/records';
import { defineSlice, type RootState } from '@/core/store';
import {
  analyseKovraSuccess,
  mineKovraRefused,
  requestExtensionPopupSuccess,
  requestMineKovra,
  requestMineKovraOtp,
  requestMineKovraSuccess,
} from './actions';

interface MiningState {
  analysis: { totalMined: Amount; totalUsers: number };
  /** Unix seconds. */
  mineKovraAvailableAt?: number | null;
  /**
   * Undefined when the analysis came without a balance, which is not the same as a balance of 0.
   */
  kovraUserBalance?: Amount;
  soloMiningPowerHourly?: number;
  activeDownlines?: number;
  inactiveDownlines?: number;
  kycReferralsNeed?: number;
  kovraMineButtonPopupUrl: string;
  kovraMineButtonCtaUrl: string;
  kovraMineButtonCtaLabel: string;
  /** Where a press on the mine button stands: it may wait for the servers, or for a code. */
  press: 'none' | 'sent' | 'needs code' | 'code sent' | 'mined';
  codeError?: string;
}

const initial: MiningState = {
  analysis: { totalMined: 0, totalUsers: 0 },
  mineKovraAvailableAt: null,
  kovraUserBalance: 0,
  soloMiningPowerHourly: 0,
  activeDownlines: 0,
  inactiveDownlines: 0,
  kycReferralsNeed: 0,
  kovraMineButtonPopupUrl: '',
  kovraMineButtonCtaUrl: '',
  kovraMineButtonCtaLabel: '',
  press: 'none',
};

export const miningKovraSlice = defineSlice({
  key: 'miningKovra',
  initial,
  on: on => {
    // The fields are replaced as a whole: one that the answer lacks becomes undefined and doesn't
    // keep its old value. `press` is left alone, so a reload after mining still shows `mined`.
    on(analyseKovraSuccess, (state, { totalMined, totalUsers, ...own }) => ({
      ...state,
      analysis: { totalMined, totalUsers },
      mineKovraAvailableAt: own.mineKovraAvailableAt,
      kovraUserBalance: own.kovraUserBalance,
      soloMiningPowerHourly: own.soloMiningPowerHourly,
      activeDownlines: own.activeDownlines,
      inactiveDownlines: own.inactiveDownlines,
      kycReferralsNeed: own.kycReferralsNeed,
    }));
    on(requestMineKovra, state => ({ ...state, press: 'sent' }));
    // A new code takes away the complaint about the one before.
    on(requestMineKovraOtp, state => ({ ...state, press: 'code sent', codeError: undefined }));
    on(requestMineKovraSuccess, (state, { mineKovraAvailableAt, kovraUserBalance }) => ({
      ...state,
      mineKovraAvailableAt,
      kovraUserBalance,
      press: 'mined',
    }));
    // `codeError` is written even if the action has none, so an old message goes with the next
    // refusal.
    on(mineKovraRefused, (state, { needsCode, codeError }) => ({
      ...state,
      press: needsCode ? 'needs code' : 'none',
      codeError,
    }));
    on(requestExtensionPopupSuccess, (state, popup) => ({ ...state, ...popup }));
  },
  resetAtLogout: true,
});

/** Nobody mining means that nobody has been asked yet; what a stranger was told knows no balance. */
export function selectIsAnalysed(state: RootState) {
  // Both parts are needed. At the start the balance is 0, not undefined, and only `totalUsers` of
  // 0 tells that nothing is loaded. With 500 users and no balance, a stranger was answered, and
  // the result is false as well.
  const { analysis, kovraUserBalance } = miningKovraSlice.select(state);
  return analysis.totalUsers > 0 && kovraUserBalance !== undefined;
}
export const getKovraMineButtonPopupUrl = (state: RootState) => miningKovraSlice.select(state).kovraMineButtonPopupUrl;
export const getKovraMineButtonCtaLabel = (state: RootState) => miningKovraSlice.select(state).kovraMineButtonCtaLabel;
export const getKovraMineButtonCtaUrl = (state: RootState) => miningKovraSlice.select(state).kovraMineButtonCtaUrl;
