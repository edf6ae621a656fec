/** What opens a trade. The trade room brings it to the store, beside all that is asked of the trade afterwards. */
export { onCreatingTrade } from './routine';
export { tradeCreateSlice } from './slice';
