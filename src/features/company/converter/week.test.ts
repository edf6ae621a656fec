/*
 * Checks which hourly prices are left as daily ones. Each price equals its own position, so the
 * expected lists read as positions.
 */
import { convertDataPriceHourlyToDaily } from './week';

test.each([
  [168, [23, 47, 71, 95, 119, 143, 167]],
  [169, [0, 24, 48, 72, 96, 120, 144, 168]],
  [24, [23]],
  [0, []],
])('of %s hourly prices those at this hour of each day are left, the oldest first', (count, left) => {
  const hours = Array.from({ length: count }, (_, at) => at);
  expect(convertDataPriceHourlyToDaily(hours)).toEqual(left);
  // The list passed in must keep its length.
  expect(hours).toHaveLength(count);
});
