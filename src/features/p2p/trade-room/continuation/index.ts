/** Goes on from money that was bought on the way to a coin. */
export { ContinuePurchase } from './ContinuePurchase';
