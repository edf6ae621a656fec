/*
 * Keeps the one gift to be shown: a push replaces it, closing sets it to null, and logout clears
 * it for the next user.
 */
import { defineSlice } from '@/core/store';
import { onLuckyTradePopupClosed, onLuckyTradePopupReceived } from './actions';
import type { LuckyTradeInfo } from './records';

export const luckyTrade = defineSlice({
  key: 'luckyTrade',
  initial: { luckyTradeInfo: null } as { luckyTradeInfo: LuckyTradeInfo | null },
  on: on => {
    on(onLuckyTradePopupReceived, (_, luckyTradeInfo) => ({ luckyTradeInfo }));
    on(onLuckyTradePopupClosed, () => ({ luckyTradeInfo: null }));
  },
  resetAtLogout: true,
});
