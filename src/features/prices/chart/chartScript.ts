import type { ChartSettings } from './records';

declare global {
  /** What the chart page is to show, written into it before it loads. */
  var chartSettings: ChartSettings | undefined;
}

/** As JSON, no value can end up being run. */
const scriptFor = (isDark: boolean) => (fromCoin: string, toCoin: string, priceScale: number, showToolbar: boolean) => {
  const settings: ChartSettings = { fromCoin, toCoin, priceScale, showToolbar, isDark };
  return `window.chartSettings = ${JSON.stringify(settings)};`;
};

export const jsToInjectDark = scriptFor(true);
export const jsToInjectLight = scriptFor(false);
