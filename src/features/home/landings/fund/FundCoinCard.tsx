/*
 * Gathers a coin's price, name, daily change and chart, and hands them to the layout that was
 * asked for. Without a record the chart is empty and the change is NaN.
 */
import { displayCurrencyName, formatCoinRate } from '@/core/amounts';
import { useExchangeRate } from '@/core/market';
import { oneDayMetrics, useAltcoinListMap } from '@/features/invest/investments/coins';
import { HorizontalLayout } from './HorizontalLayout';
import { VerticalLayout } from './VerticalLayout';

/** A coin with what it costs in USDT, live, and its last week. */
export function FundCoinCard({ coin, layout }: { coin: string; layout: 'horizontal' | 'vertical' }) {
  const record = useAltcoinListMap()[coin];
  const chartData7Days = record?.close_prices_7_days ?? [];
  // Until a live rate is there, the last closing price of the week stands in; without either, the
  // rate is undefined.
  const rate = useExchangeRate(coin) ?? chartData7Days.at(-1);
  const Layout = layout === 'horizontal' ? HorizontalLayout : VerticalLayout;
  return (
    <Layout
      coin={coin}
      displayPrice={formatCoinRate({ sourceCoin: coin, destinationCoin: 'usdt', rate })}
      displayedCurrencyName={displayCurrencyName(coin)}
      oneDayChange={(record && oneDayMetrics(record).oneDayChange) ?? Number.NaN}
      chartData7Days={chartData7Days}
    />
  );
}
