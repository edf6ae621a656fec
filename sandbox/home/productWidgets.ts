/*
 * Answers the home page's question of which product to show when, with one map of time slots that
 * is repeated for all seven weekdays. The slots are worked out anew from the sandbox clock for
 * each request. A product set through the operator action fills the whole day instead, and stays
 * until that action runs again with another value or an empty one.
 */
import type { ProductWidgetData, ProductWidgetId, Weekday } from '@/features/home/widgets/records';
import type { SandboxFeature } from '../core/sandbox';

/** What is played here already, in turns. */
const products: ProductWidgetId[] = [
  'homepage_widget_swap',
  'homepage_widget_landing',
  'homepage_pool_list',
  'homepage_widget_buy_sell_usd',
  'homepage_widget_gift_card',
];
const weekdays: Weekday[] = ['monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday', 'sunday'];

/** In minutes. */
const TURN = 5;
const DAY = 24 * 60;

/**
 * The cap at the day's last minute makes a slot that ends at minute 1440 read 23:59; without it
 * the end would be 00:00, before its own start.
 */
const clockText = (minute: number) => new Date(Math.min(minute, DAY - 1) * 60_000).toISOString().slice(11, 16);

/** Which product the home page advertises when. */
export const productWidgets: SandboxFeature = ({ api, clock, operator }) => {
  let shown = '';

  /** The rest of this hour and the next one: more nobody reads before they ask again. */
  function slots() {
    const hour = new Date(clock.now()).getUTCHours() * 60;
    // At 23:10 UTC the hour is minute 1380, and of the 24 starts the twelve below 1440 remain.
    const starts = Array.from({ length: 120 / TURN }, (_, turn) => hour + turn * TURN).filter(start => start < DAY);
    // The turn is counted from midnight, so requests within one slot agree: 10:00 is turn 120, and
    // 120 % 5 gives the first product.
    const turns = starts.map(start => [
      `${clockText(start)}-${clockText(start + TURN)}`,
      products[(start / TURN) % products.length],
    ]);
    return JSON.stringify(Object.fromEntries(shown ? [['00:00-23:59', shown]] : turns));
  }

  api.get('/api/v1/product_widgets', async (): Promise<ProductWidgetData> => {
    const today = slots();
    return { content: [], schedule: { schedule: Object.fromEntries(weekdays.map(day => [day, today])) } };
  });

  operator.add({
    name: 'product-widget',
    group: 'Home page',
    label: 'Advertise this product now, or take turns again when empty',
    fields: { product: 'homepage_widget_swap' },
    run: ({ product = '' }) => {
      shown = product;
    },
  });
};
