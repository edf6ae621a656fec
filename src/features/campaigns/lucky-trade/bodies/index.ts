/** What a gift popup says, by what came of the draw. */
export { BodyCoinGift } from './BodyCoinGift';
export { BodyGoodLuck } from './BodyGoodLuck';
export { BodyTradeMore } from './BodyTradeMore';
