import { action } from '@/core/store/action';
import type { LoyaltyProfile } from './records';

/** The user's standing in the loyalty programme. */
export const setLoyaltyData = action<LoyaltyProfile>('vantorix/LoyaltyData/SET_LOYALTY_DATA');
