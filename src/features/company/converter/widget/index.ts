/** What an amount of coins is worth, for pages that send people on to the offers. */
export { useBitcoinPrice } from './bitcoinPrice';
export { Converter } from './Converter';
