/*
 * Pins down how dates and durations are written and how lists shown in pages change. The
 * environment and the translations are shared state, so the tests that depend on them set their
 * own first.
 */
import { setEnvConfig } from '@/core/env/globals';
import type { Values } from '@/i18n/table';
import { setTranslations } from '@/i18n/translate';
import {
  formatDate,
  formatDateString,
  formatDateTime,
  formatDurationInSymbols,
  formatDurationInWords,
  isArrayEqual,
  paginateArray,
  shuffleArray,
  updatePaginationDataWithNewObject,
} from '.';

/**
 * Built from local parts, with months counted from 0, so it reads as 12:05 in whatever time zone
 * the tests run.
 */
const noon = new Date(2027, 0, 31, 12, 5).getTime() / 1000;

test('dates are written as the country writes them', () => {
  setEnvConfig({ serverEnv: { js_date_format: 'DD/MM/YYYY', date_time_format: 'DD/MM/YYYY HH:mm' } });
  expect(formatDate(noon)).toBe('31/01/2027');
  expect(formatDateTime(noon)).toBe('31/01/2027 12:05');
  expect(formatDateString(new Date(noon * 1000).toISOString())).toBe('31/01/2027 12:05');
  expect(formatDateString('soon')).toBe('soon');
});

test('a date in the older form of the servers is read with its time zone', () => {
  setEnvConfig({ serverEnv: { date_time_format: 'YYYY-MM-DD HH:mm' } });
  const sameMoment = formatDateString('2027-01-31T05:05:00Z');
  // 12:05 at +0700 is 05:05 in UTC. Both texts are written in local time, so comparing them holds
  // in every zone.
  expect(formatDateString('2027/01/31 12:05:00 +0700')).toBe(sameMoment);
});

// Only the unit right after the largest is looked at: a day and a minute have 0 hours between
// them, so the minute is dropped. Fractions are cut off and negative numbers count as 0.
test.each([
  [86400 + 3600 + 60 + 1, '1d 1h'],
  [86400 + 60, '1d'],
  [3661, '1h 1m'],
  [3900, '1h 5m'],
  ['59.9', '59s'],
  [0, '0s'],
  [-5, '0s'],
  ['soon', undefined],
])('%p seconds last %p', (seconds, text) => {
  expect(formatDurationInSymbols(seconds)).toBe(text);
});

test('durations in words follow the count', () => {
  setTranslations({
    ...{ time_format_hour: 'hour', time_format_hours: 'hours', time_format_seconds: 'seconds' },
    time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count} ${unit}`,
  });
  expect([3600, 7200, 0].map(formatDurationInWords)).toEqual(['1 hour', '2 hours', '0 seconds']);

  setTranslations({
    ...{ time_format_hour: '時間', time_format_minutes: '分' },
    time_in_unit: ({ count, unit }: Values<'count' | 'unit'>) => `${count}${unit}`,
  });
  // 3900 is one hour and 300 seconds. The parts are joined without a space because "1時間" has none.
  expect(formatDurationInWords(3900)).toBe('1時間5分');
});

describe('a page of a list that changes while it is shown', () => {
  const [first, second] = [{ id: 1 }, { id: 2 }];

  test('takes over a changed record where it stands', () => {
    const changed = { id: 2, state: 'paid' };
    expect(updatePaginationDataWithNewObject([first, second], changed)).toEqual([first, changed]);
  });

  test('shows a new record first and keeps its length', () => {
    // Without a page size the old length, 2, is the limit, so the record with id 2 drops out.
    expect(updatePaginationDataWithNewObject([first, second], { id: 3 })).toEqual([{ id: 3 }, first]);
    expect(updatePaginationDataWithNewObject(undefined, { id: 3 })).toEqual([{ id: 3 }]);
  });

  test('loses no record while it has room', () => {
    expect(updatePaginationDataWithNewObject([first, second], { id: 3 }, undefined, 20)).toHaveLength(3);
  });
});

test('lists are equal when they hold the same things', () => {
  const item = {};
  expect(isArrayEqual([item, 1], [item, 1])).toBe(true);
  expect(isArrayEqual([{}], [{}])).toBe(false);
  expect(isArrayEqual([1], [1, 2])).toBe(false);
  expect(isArrayEqual(undefined, [])).toBe(false);
  expect(isArrayEqual(undefined, null)).toBe(true);
});

test('pages count from 1', () => {
  const ten = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9];
  // Page 2 of three is the slice from 3 up to 6; page 4 starts at 9 and finds one element left.
  expect([paginateArray(ten, 2, 3), paginateArray(ten, 4, 3), paginateArray(ten, 0, 3)]).toEqual([[3, 4, 5], [9], []]);
});

test('a shuffle loses nothing', () => {
  expect(shuffleArray(['a', 'b', 'c']).sort()).toEqual(['a', 'b', 'c']);
});
