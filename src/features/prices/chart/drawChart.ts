import type { CandlestickData, UTCTimestamp } from 'lightweight-charts';
import { CandlestickSeries, createChart } from 'lightweight-charts';
import { localeOfDates } from '@/core/dates/localeOfDates';
import { COLORS } from '@/ui/kit/config/colors';
import { makeApiRequest } from './makeApiRequest';
import { type ChartSettings, decimalsOf, type PriceBar } from './records';

const BARS_AT_ONCE = 300;
const LOOK_AGAIN = 3000;

interface DrawnPrice extends Pick<ChartSettings, 'fromCoin' | 'toCoin' | 'priceScale' | 'isDark'> {
  /** How long a bar is. */
  minutes: number;
  /** Told the latest price each time the exchange was asked; null when it has none to tell. */
  onPrice(latest: number | null): void;
}

/** Draws a price into the element and keeps it up to date, until the returned function is called. */
export function drawChart(place: HTMLElement, price: DrawnPrice) {
  const chart = createChart(place, chartLook(price));
  const candles = chart.addSeries(CandlestickSeries, candleLook(price));
  const latest = candles.createPriceLine({ price: 0, color: price.isDark ? COLORS.gray300 : COLORS.text600 });
  let bars: PriceBar[] = [];
  let isClosed = false;
  let isAsking = false;

  /** Adds the bars of a stretch; without an end it goes on until now, by the exchange's clock and not the device's. */
  async function load(stretch: { from?: number; to?: number }) {
    if (isAsking || document.hidden) return;
    isAsking = true;
    const loaded = await barsOf(price, stretch);
    isAsking = false;
    if (isClosed) return;
    const [first, last] = [loaded[0], loaded.at(-1)];
    if (stretch.to && !first) return; // nothing is older: the latest price is known all the same
    if (!first || !last) return price.onPrice(null);
    bars = [...bars.filter(bar => bar.time < first.time), ...loaded, ...bars.filter(bar => bar.time > last.time)];
    candles.setData(bars.map(toCandle));
    const { close = null } = bars.at(-1) ?? {};
    latest.applyOptions({ price: close ?? 0 });
    price.onPrice(close);
  }

  const follow = () => void load({ from: bars.at(-1)?.time });
  const timer = setInterval(follow, LOOK_AGAIN);
  follow();
  chart.timeScale().subscribeVisibleLogicalRangeChange(range => {
    const oldest = bars[0]?.time;
    // Somebody looks back to where the bars end.
    if (range && oldest && range.from < 0) {
      void load({ from: oldest - BARS_AT_ONCE * price.minutes * 60, to: oldest - 1 });
    }
  });

  return () => {
    isClosed = true;
    clearInterval(timer);
    chart.remove();
  };
}

/** None when the exchange doesn't answer. */
async function barsOf({ fromCoin, toCoin, minutes }: DrawnPrice, stretch: { from?: number; to?: number }) {
  const query = new URLSearchParams({ symbol: `${fromCoin}/${toCoin}`, resolution: String(minutes) });
  for (const [end, second] of Object.entries(stretch)) if (second) query.set(end, String(second));
  try {
    return (await makeApiRequest(query.toString())).bars;
  } catch {
    return []; // the chart says so, and asks again
  }
}

/** The library knows no time zones: it is given the hours that the user's clock showed. */
const toCandle = ({ time, ...prices }: PriceBar): CandlestickData => ({
  ...prices,
  time: (time - new Date(time * 1000).getTimezoneOffset() * 60) as UTCTimestamp,
});

const chartLook = ({ isDark, minutes }: DrawnPrice) => {
  const line = isDark ? '#3A3A3A' : COLORS.gray100;
  return {
    autoSize: true,
    localization: { locale: localeOfDates() },
    layout: {
      background: { color: 'transparent' },
      textColor: isDark ? COLORS.gray300 : COLORS.text500,
      fontFamily: 'system-ui, sans-serif',
    },
    grid: { vertLines: { color: line }, horzLines: { color: line } },
    rightPriceScale: { borderVisible: false },
    timeScale: { borderVisible: false, timeVisible: minutes < 24 * 60, rightOffset: 4 },
  };
};

const candleLook = ({ isDark, priceScale }: DrawnPrice) => {
  const [up, down] = isDark ? ['#2BB58F', COLORS.red400] : [COLORS.green500, COLORS.red500];
  return {
    upColor: 'transparent', // hollow, for those who cannot tell green from red
    borderUpColor: up,
    wickUpColor: up,
    downColor: down,
    borderDownColor: down,
    wickDownColor: down,
    // The library would give the latest price the colour of its bar, which may be none.
    lastValueVisible: false,
    priceLineVisible: false,
    priceFormat: { type: 'price' as const, precision: decimalsOf(priceScale), minMove: 1 / priceScale },
  };
};
