/** Draws for trades and payments: what somebody has won, shown on the page that is open. */

export { luckyTradeFeature } from './feature';
export { LuckyTradeGift } from './LuckyTradeGift';
export { luckyTrade } from './slice';
