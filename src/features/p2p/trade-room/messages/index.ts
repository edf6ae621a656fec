/** What the two people of a trade write to each other, and the pictures that prove a payment. */

export { TradeMessages } from './TradeMessages';
export { TradeThread } from './TradeThread';
export { TradeUploadProof } from './TradeUploadProof';
