import { getChartingLibraryUrl } from '@/platform/chartingPage';
import { WebPage } from '@/platform/WebPage';
import { jsToInjectDark, jsToInjectLight } from './chartScript';
import type { ChartSettings } from './records';

/** The price chart. A phone shows the exchange's chart page: drawing so much needs a browser. */
export function PriceChart({ fromCoin, toCoin, priceScale, showToolbar, isDark }: ChartSettings) {
  const script = (isDark ? jsToInjectDark : jsToInjectLight)(fromCoin, toCoin, priceScale, showToolbar);
  return <WebPage key={script} address={getChartingLibraryUrl()} script={script} title={`${fromCoin}/${toCoin}`} />;
}
