import { action } from '@/core/store/action';
import type { RecentCoinAddress } from './records';

const type = (name: string) => `vantorix/coinAddress/${name}`;

/** Asks for the addresses to which the user sent coins lately. */
export const getUsedCoinAddress = action(type('GET_USED_COIN_ADDRESS'));
export const getUsedCoinAddressSuccess = action<RecentCoinAddress[]>(type('GET_USED_COIN_ADDRESS_SUCCESS'));
