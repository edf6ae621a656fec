/** One of the user's own offers, with all that its owner can do to it. */
export { OwnOfferItem } from './OwnOfferItem';
export { OwnOfferColumns } from './OwnOfferRow';
