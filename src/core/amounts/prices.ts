import { COIN_CURRENCY_CONFIG } from '../env/globals';
import type { TextUnit } from './amountText';
import type { Amount } from './decimals';
import { formatFiatAmount, formatUniAmount } from './formatAmount';
import { getCoinRatePrecision } from './ratePrecision';
import { toLowerCase } from './strings';

/** What one coin costs; an empty text when there is no price. Where a column's head names the currency, without it. */
export const getDisplayPrice = (
  price: Amount | null | undefined,
  coin: string,
  fiatCurrency: string,
  unitFormat: TextUnit = 'unit',
) => formatFiatAmount(price, fiatCurrency, { coinCurrency: coin, unitFormat, showEmptyString: true });

/** How many of the destination coin one source coin brings, with its unit. */
export function formatCoinRate({
  sourceCoin,
  destinationCoin,
  rate,
  stripInsignificantZeros,
}: {
  sourceCoin: string;
  destinationCoin: string;
  rate: Amount | null | undefined;
  stripInsignificantZeros?: boolean;
}) {
  const isCoin = COIN_CURRENCY_CONFIG.precision_digits?.[toLowerCase(destinationCoin)];
  return formatUniAmount(rate, destinationCoin, {
    unitFormat: 'unit',
    useFiatToken: true,
    ...(isCoin && { precision: getCoinRatePrecision({ sourceCoin, destinationCoin }), stripInsignificantZeros }),
  });
}
