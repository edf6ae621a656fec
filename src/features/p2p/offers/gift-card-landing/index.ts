/** The market for gift cards, with what one has to know about it. */
export { GiftCardSubLanding, GiftCardSubLanding as default } from './GiftCardSubLanding';
