import { displayCurrency, displayCurrencyName } from './currencies';

/** "Tether USDT", but "XRP" once. */
export const coinLabel = (coin: string) => [...new Set([displayCurrencyName(coin), displayCurrency(coin)])].join(' ');
