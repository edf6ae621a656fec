/** A reward that the exchange offers a user beside one of their coins. */
export { GiftBoxContainer as default } from './GiftBoxContainer';
export { watchGiftBox } from './routine';
export { giftBox } from './slice';
