import { readFileSync } from 'node:fs';
import { translate } from '@/i18n/translate';
import { languages } from '@/words';
import { first, later } from '@/words/en';

test('a key that the code names or builds does not compile without its words', () => {
  const unit = 'week' as 'minute' | 'week';
  // @ts-expect-error
  expect(translate('no_such_key')).toBe('no_such_key');
  // @ts-expect-error: there are words for the minute, and none for the week
  expect(translate(`time_${unit}_ago`)).toBe('time_week_ago');
});

test('no key stands in two areas', async () => {
  const areas = await Promise.all(Object.values(later).map(area => area()));
  const keys = [first, ...areas].flatMap(area => Object.keys(area));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

test('the page that asks the servers before there is any code knows every language', () => {
  const [, spoken = ''] = /spoken = \/\^\(([\w|-]+)\)\$\//.exec(readFileSync('public/index.html', 'utf8')) ?? [];
  expect(spoken.split('|').sort()).toEqual(Object.keys(languages).sort());
});
