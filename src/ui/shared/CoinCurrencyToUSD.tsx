import { formatFiatAmount, getCurrentCoin, multiply, toLowerCase, withPrecision } from '@/core/amounts';
import { useAmmExchangeRates } from '@/core/market';
import type { AnyColor } from '@/ui/base/palette';
import { PlainText } from '../classic/PlainText';

interface CoinCurrencyToUSDProps {
  coinCurrencyAmount: number;
  textColor?: AnyColor;
  /** The coin of the page when absent. */
  fromCoinCurrency?: string;
  /** Stands in brackets, beside another amount. */
  isAside?: boolean;
}

/** About how many dollars an amount of coins is worth; nothing while that isn't known, or is too little to say. */
export function CoinCurrencyToUSD({
  coinCurrencyAmount,
  textColor = 'success',
  fromCoinCurrency = getCurrentCoin(),
  isAside,
}: CoinCurrencyToUSDProps) {
  const rate = useAmmExchangeRates(toLowerCase(fromCoinCurrency)) ?? 0;
  const dollars = withPrecision(multiply(coinCurrencyAmount, rate), 2);
  if (!dollars) return null;
  const text = `≈ ${formatFiatAmount(dollars, 'USD', { unitFormat: 'unit' })}`;
  return (
    <PlainText testID="usd-equivalent" color={textColor}>
      {isAside ? `(${text})` : text}
    </PlainText>
  );
}
