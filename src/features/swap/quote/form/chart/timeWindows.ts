import type { PriceTimeWindow } from '../../create/records';

/** How far the price chart looks back; each value is the key of its name too. */
export const TIME_WINDOW = {
  DAY: 'day',
  WEEK: 'week',
  MONTH: 'month',
  YEAR: 'year',
} as const satisfies Record<string, PriceTimeWindow>;
