/** Asks the partner to go on, in the app or by phone, as often as the exchange allows. */
export { TradeReminding } from './TradeReminding';
