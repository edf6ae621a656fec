import { COIN_CURRENCY_CONFIG, CURRENCY_PRECISION, SERVER_ENV } from '../env/globals';
import { isFiatToken } from './currencies';
import { add, divide } from './decimals';
import { toLowerCase, toUpperCase } from './strings';
import { parseFloatAmount } from './typedAmounts';

/** Coins worth about a dollar, or less, need finer prices. */
const isPricedFinely = (coin: string) =>
  coin === 'xrp' || Object.values(COIN_CURRENCY_CONFIG.coin_usd_codes ?? {}).some(code => toLowerCase(code) === coin);

/** Tokens of money cost nearly the same as their money: what decides stands behind the decimal mark. */
const TOKEN_DECIMALS = 4;

/** Decimals of a price of the base coin in the counter currency. */
export function getCoinPairRatePrecision(counterCurrency: string, baseCoin: string) {
  if (isFiatToken(baseCoin)) return TOKEN_DECIMALS;
  const precision = Number(CURRENCY_PRECISION[toUpperCase(counterCurrency)] ?? 2);
  if (!baseCoin || !isPricedFinely(toLowerCase(baseCoin))) return precision;
  return add(precision, parseFloatAmount(SERVER_ENV.extra_decimals));
}

/** Decimals of a rate between two coins: the more one source coin is worth, the fewer. */
export function getCoinRatePrecision({ sourceCoin, destinationCoin }: { sourceCoin: string; destinationCoin: string }) {
  const worth = (coin: string) => COIN_CURRENCY_CONFIG.coefficient?.[toLowerCase(coin)];
  const [source, destination] = [worth(sourceCoin), worth(destinationCoin)];
  if (!source || !destination) return 8;
  const ratio = divide(source, destination);
  if (ratio < 0.00000001) return 12;
  if (ratio < 0.1) return 8;
  if (ratio < 1) return 6;
  if (ratio < 10) return 4;
  return ratio < 100 ? 3 : 2;
}
