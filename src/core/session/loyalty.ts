/*
 * Holds the loyalty profile in a slice of its own: each setLoyaltyData replaces the whole state,
 * and data is absent until then.
 */
import { defineSlice, type RootState } from '@/core/store';
import { setLoyaltyData } from '@/features/rewards/actions';
import type { LoyaltyProfile } from '@/features/rewards/records';

export const loyaltyDataSlice = defineSlice({
  key: 'loyaltyData',
  initial: {} as { data?: LoyaltyProfile },
  on: on => on(setLoyaltyData, (_, data) => ({ data })),
  resetAtLogout: true,
});

export const selectLoyaltyData = (state: RootState) => loyaltyDataSlice.select(state).data;
