/** The user's own offers, with the tools to work on them. */
export { OwnOffers } from './OwnOffers';
