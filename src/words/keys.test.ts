/*
 * Holds the words to what the code relies on: keys that fail to compile without words, fallback
 * words for each language, and no English key in two areas. The last test runs the script in
 * public/index.html in a bare context with a fake fetch, takes the locale from the first address
 * it asks for, and compares it with what the app's own functions choose.
 */
import { readFileSync } from 'node:fs';
import { runInNewContext } from 'node:vm';
import { languageOf } from '@/i18n/languageOf';
import { translate } from '@/i18n/translate';
import { readMarket } from '@/navigation/router/market';
import { languages } from '@/words';
import { first, later } from '@/words/en';
import unloaded from './unloaded.json';

test('a key that the code names or builds does not compile without its words', () => {
  // The cast keeps both units in the type, so the built key is typed as either of two. One of them
  // without words is enough for the compile error expected below.
  const unit = 'week' as 'minute' | 'week';
  // @ts-expect-error
  expect(translate('no_such_key')).toBe('no_such_key');
  // @ts-expect-error: there are words for the minute, and none for the week
  expect(translate(`time_${unit}_ago`)).toBe('time_week_ago');
});

test('every language also has the words for when no texts can be loaded', () => {
  expect(Object.keys(unloaded)).toEqual(expect.arrayContaining(Object.keys(languages)));
});

test('no key stands in two areas', async () => {
  const areas = await Promise.all(Object.values(later).map(area => area()));
  const keys = [first, ...areas].flatMap(area => Object.keys(area));
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([]);
});

/** The language in which the page asks the servers before it has any code. */
function askedIn(address: string, device: string, kept?: string) {
  const [, script = ''] =
    /<script>\s*(\/\/ The app begins[\s\S]+?)<\/script>/.exec(readFileSync('public/index.html', 'utf8')) ?? [];
  // This promise never settles, so the address is recorded and nothing that waits for an answer
  // goes on.
  const fetch = jest.fn().mockReturnValue(new Promise(() => {}));
  const content = 'en vi id zh-CN zh-TW';
  runInNewContext(script, {
    document: {
      documentElement: { dataset: {} },
      querySelector: (tag: string) => (/languages/.test(tag) ? { content } : null),
    },
    localStorage: { getItem: (name: string) => (name === 'locale-code' && kept ? JSON.stringify(kept) : null) },
    sessionStorage: { getItem: () => null },
    location: { pathname: address, origin: 'https://example.com' },
    navigator: { language: device },
    window: {},
    URLSearchParams,
    fetch,
  });
  return new URL(fetch.mock.calls[0][0]).searchParams.get('locale');
}

test.each([
  ['/btc/vn', 'vi-VN', undefined, 'vi'],
  ['/btc/vn', 'in-ID', undefined, 'id'],
  ['/btc/vn', 'zh-Hant-TW', undefined, 'zh-TW'],
  ['/btc/vn', 'zh', undefined, 'zh-CN'],
  ['/btc/vn', 'de-DE', undefined, 'en'],
  ['/btc/vn', 'de-DE', 'zh-TW', 'zh-TW'],
  ['/btc/vn-zh-tw', 'vi-VN', 'vi', 'zh-TW'],
  ['/btc/vn-en/offers/1', 'vi-VN', 'vi', 'en'],
])('the first question of a page at %s, read in %s, kept %s, is in "%s"', (address, device, kept, language) => {
  expect(askedIn(address, device, kept)).toBe(language);
  const named = readMarket(address).locale;
  // The first valid locale wins: address, then kept, then device, then English. For
  // '/btc/vn-zh-tw' with 'vi' kept, that is zh-TW.
  expect([named, kept, languageOf(device), 'en'].find(one => one && /^(en|vi|id|zh-..)$/.test(one))).toBe(language);
});
