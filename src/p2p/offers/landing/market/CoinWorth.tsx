/*
 * Shows the worth of one coin in the reader's currency, from the coin's rate in dollars and the
 * currency's rate per dollar. Without both it draws nothing.
 */
import { displayCurrency, formatFiatAmount, multiply } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { useExchangeRate } from '@/core/market';
import { VText } from '@/ui/kit/VText';

/** What one coin is worth elsewhere, to compare the offers with. */
export function CoinWorth({ coin }: { coin: string }) {
  const dollars = useExchangeRate(coin);
  const currency = useServerEnv('current_currency', '');
  const dollarWorth = useServerEnv('currency_rates')?.[currency.toUpperCase()];
  if (!dollars || !dollarWorth) return null;
  // With a coin at 60000 dollars and 0.9 of the currency to the dollar, the worth is 54000.
  const worth = formatFiatAmount(multiply(dollars, dollarWorth), currency, {
    coinCurrency: coin,
    unitFormat: 'symbol',
  });
  return (
    <VText type="l4" color="text500" style={{ fontVariant: ['tabular-nums'] }}>
      {`1 ${displayCurrency(coin)} ≈ ${worth}`}
    </VText>
  );
}
