/*
 * Names the steps of one load: the component sends the first, and the routine answers with either
 * the fees or a message.
 */
import { action } from '@/core/store/action';
import type { SwapFees } from './slice';

const type = (name: string) => `vantorix/coinWallet/fees/swap/${name}`;

export const loadSwapFees = action(type('LOAD_SWAP_FEES'));
export const loadSwapFeesSuccess = action<SwapFees>(type('LOAD_SWAP_FEES_SUCCESS'));
export const loadSwapFeesError = action<string>(type('LOAD_SWAP_FEES_ERROR'));
