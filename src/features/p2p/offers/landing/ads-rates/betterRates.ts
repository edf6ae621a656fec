import { divide } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import type { Amount } from '@/core/market/records';

type Rate = Amount | undefined;

const isThere = (rate: Rate): rate is Amount => Number(rate) > 0;
/** Trades with the liquidity pools are offered beside those with people. */
const arePoolsOffered = () => getServerEnvFromStore('amm_swap_quick_trade_published', false);

/** For how much money one coin can be had: from people, or from pools that give so many coins for one unit of money. */
export function calculateBetterAskRate(adsAsk: Rate, fiatToCoin: Rate): Rate {
  if (!arePoolsOffered()) return adsAsk;
  const poolAsk = isThere(fiatToCoin) ? divide(1, fiatToCoin) : undefined;
  if (isThere(adsAsk) && poolAsk) return Math.min(Number(adsAsk), poolAsk);
  return isThere(adsAsk) ? adsAsk : poolAsk;
}

/** How much money one coin brings: from people or from pools. */
export function calculateBetterBidRate(adsBid: Rate, coinToFiat: Rate): Rate {
  if (!arePoolsOffered()) return adsBid;
  if (isThere(adsBid) && isThere(coinToFiat)) return Math.max(Number(adsBid), Number(coinToFiat));
  return [adsBid, coinToFiat].find(isThere);
}
