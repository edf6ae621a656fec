import { action } from '@/core/store/action';

/** The user's standing in the loyalty programme. */
export const setLoyaltyData = action<unknown>('vantorix/LoyaltyData/SET_LOYALTY_DATA');
