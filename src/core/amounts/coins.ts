import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '../env/globals';
import { displayCurrencyName, isFiatToken } from './currencies';
import { toLowerCase } from './strings';

/** The coin that the open part of the app is about. */
export const getCurrentCoin = () => SERVER_ENV.coin_currency ?? 'btc';
export const getCurrentCoinsName = () => ({ coinName: displayCurrencyName(getCurrentCoin()) });

/** That coin, and the two coins of the pair in use; where none is, of the default pair. */
export function getCurrentCoins(defaultPair = 'btcusdt') {
  const coin = getCurrentCoin();
  const known = COIN_CURRENCY_CONFIG.coin_currencies;
  const pair = SERVER_ENV.pair || defaultPair;
  const baseCoin = known.find(one => pair.startsWith(one) && known.includes(pair.slice(one.length))) ?? coin;
  const investedIn = SERVER_ENV.mode === 'invest' ? SERVER_ENV.counter_coin : undefined;
  return { coin, baseCoin, counterCoin: investedIn ?? pair.replace(baseCoin, '') };
}

/**
 * Prices are named in the first of these that a pair holds: one ETH costs so many USDT, never the other way round. Money
 * comes first: nobody reads what one dong is in BTC.
 */
const counterCoins = ['vnd', 'ngn', 'zar', 'inr', 'kes', 'ves', 'khr', 'usdt', 'usdc', 'btc', 'eth', 'bnb'];

export function getCounterCoinAndBaseCoin(pair: { sourceCoin: string; destinationCoin: string }) {
  const { sourceCoin, destinationCoin } = pair;
  const counterCoin = counterCoins.find(coin => coin === sourceCoin || coin === destinationCoin) ?? sourceCoin;
  return { counterCoin, baseCoin: counterCoin === sourceCoin ? destinationCoin : sourceCoin };
}

/** Under this key the store keeps which way round somebody wants to read the rate of a pair. */
export const getSymbolForPair = (sourceCoin: string, destinationCoin: string) =>
  toLowerCase(sourceCoin) + toLowerCase(destinationCoin);

/** NFTs are called after their project; this is its number. */
export const projectOf = (code: string) => /^artuvotokenid(\d+)$/.exec(code)?.[1];

export const getP2pSupportedCoins = () => COIN_CURRENCY_CONFIG.p2p_coins ?? [];
/** People trade it with each other: a coin, or the exchange's own token of a currency. */
export const hasP2pMarket = (coin: string) => getP2pSupportedCoins().includes(coin) || isFiatToken(coin);

/** The fiat currency in which the card partner sells coins. */
export const getSimplexFiatCurrency = () => SERVER_ENV.simplex_fiat_currency ?? 'USD';

/** The coins that pools trade: on one side those that pools are opened for, on the other what they are traded against. */
export function ammTokensGroup(): [string[], string[]] {
  const groups = new Map<string, string[]>();
  for (const { token0, token1 } of Object.values(SERVER_ENV.available_amm_pools ?? {}))
    groups.set(token0, [...(groups.get(token0) ?? []), token1]);
  return [[...groups.keys()], [...groups.values()].flat()];
}
