/*
 * Sets the clock around midnight to show that calendar days count, not hours passed: within two
 * minutes the same noon turns from Today to Yesterday.
 */
import { dayLabel } from './dayLabel';

afterEach(() => jest.useRealTimers());

test('a day is called by its distance from now, also after midnight', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 5, 23, 59) });
  const at = (day: number) => new Date(2026, 2, day, 12).getTime() / 1000;
  expect([5, 4, 3].map(at).map(dayLabel)).toEqual(['Today', 'Yesterday', '2026/03/03']);
  jest.setSystemTime(new Date(2026, 2, 6, 0, 1));
  expect(dayLabel(at(5))).toBe('Yesterday');
});
