/** A handbook about coins, given to whoever leaves an email address and a phone number. Several campaigns offer it. */
export { handbookFeature } from './feature';
export { HandbookSection } from './HandbookSection';
