/*
 * Lists the coins that a given coin can be swapped into, from the exchange's settings. Market
 * swaps start from coin groups and keep what the order books offer; limit swaps start from the
 * configured pairs, whose codes are upper case, and also accept pairs that only the pools' limit
 * orders cover.
 */
import { COIN_CURRENCY_CONFIG, SERVER_ENV } from '@/core/env/globals';
import { checkAmmLimitOrderAvailableForCoins } from '../pools/availability';
import { checkAbsorbSwapAvailableForCoins } from './availability';

function candidates(sourceCoin: string) {
  const { p2p_coins: p2pCoins = [] } = COIN_CURRENCY_CONFIG;
  const { major_coins: majorCoins = [], altcoin_currencies: altcoins = [] } = SERVER_ENV;
  // A coin in both lists counts as major, as this test comes first. The source coin may still be
  // in the result; the caller drops it.
  if (majorCoins.includes(sourceCoin)) return [...new Set([...p2pCoins, ...altcoins])];
  return altcoins.includes(sourceCoin) ? majorCoins : p2pCoins.filter(coin => coin !== 'bnb');
}

/** What the order books turn a coin into at once. */
export const getDestinationCoinsToMarketSwap = (sourceCoin: string) =>
  candidates(sourceCoin).filter(
    destinationCoin =>
      destinationCoin !== sourceCoin && checkAbsorbSwapAvailableForCoins({ sourceCoin, destinationCoin }),
  );

/** What a coin can be turned into at a price of one's own. */
export const getDestinationCoinsToLimitSwap = (sourceCoin: string) =>
  (SERVER_ENV.liquidable_pairs ?? [])
    .filter(pair => pair.includes(sourceCoin.toUpperCase()))
    .flatMap(pair => pair.find(code => code !== sourceCoin.toUpperCase())?.toLowerCase() ?? [])
    .filter(destinationCoin => {
      const pair = { sourceCoin, destinationCoin };
      return checkAbsorbSwapAvailableForCoins(pair) || checkAmmLimitOrderAvailableForCoins(pair);
    });

export const getDestinationCoinsToSwap = (sourceCoin: string, isLimit?: boolean) =>
  isLimit ? getDestinationCoinsToLimitSwap(sourceCoin) : getDestinationCoinsToMarketSwap(sourceCoin);
