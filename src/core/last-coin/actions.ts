import { action } from '@/core/store/action';

/** The user chose a coin, by its code, in one of the lists of coins. */
export const setLastSelectedCoin = action<string>('vantorix/SET_LAST_SELECTED_COIN');
