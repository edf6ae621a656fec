import { displayCurrencyName, formatCoinRate } from '@/core/amounts';
import { useExchangeRate } from '@/core/market';
import { useAltcoinListMap } from '@/invest/altcoin-list';
import { HorizontalLayout } from './HorizontalLayout';
import { VerticalLayout } from './VerticalLayout';

/** Hourly prices: the last one of a day ago stands so far from the end. */
const HOURS_BACK = 23;

function dayChange(prices: number[]) {
  const [before, now] = [prices.at(-HOURS_BACK), prices.at(-1)];
  return before && now ? (now / before - 1) * 100 : Number.NaN;
}

/** A coin with what it costs in USDT, live, and its last week. */
export function FundCoinCard({ coin, layout }: { coin: string; layout: 'horizontal' | 'vertical' }) {
  const chartData7Days = useAltcoinListMap()[coin]?.close_prices_7_days ?? [];
  const rate = useExchangeRate(coin) ?? chartData7Days.at(-1);
  const Layout = layout === 'horizontal' ? HorizontalLayout : VerticalLayout;
  return (
    <Layout
      coin={coin}
      displayPrice={formatCoinRate({ sourceCoin: coin, destinationCoin: 'usdt', rate })}
      displayedCurrencyName={displayCurrencyName(coin)}
      oneDayChange={dayChange(chartData7Days)}
      chartData7Days={chartData7Days}
    />
  );
}
