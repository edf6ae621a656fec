import { setEnvConfig } from '@/core/env/globals';
import { setLanguages } from '@/i18n/loadTranslation';
import { pageHead } from '.';

const noWords = async () => ({ first: {}, later: {} as never });

function headAt(
  type: string,
  pathname: string,
  { locale = 'vi', ...payload }: Record<string, unknown> = {},
  query = {},
) {
  setEnvConfig({
    serverEnv: { locale: String(locale), current_country: 'vn', country_locale: { vn: 'vi', th: 'th' } },
  });
  const place = { type, pathname, query, payload: { mode: 'home', country: 'vn', ...payload } };
  return pageHead(place, { site: 'https://x.test', translate: key => key, title: 'Page' });
}

beforeAll(() => setLanguages({ en: noWords, vi: noWords, fr: noWords }));

test('a page has one lasting address in each language that we speak, and stands for the one that is read', () => {
  const addresses = { vi: 'https://x.test/btc/vn', en: 'https://x.test/btc/vn-en', fr: 'https://x.test/btc/vn-fr' };
  for (const [locale, canonical] of Object.entries(addresses))
    expect(headAt('root.landing', '/btc/vn', { mode: 'btc', locale })).toMatchObject({
      canonical,
      languages: addresses,
    });
});

test.each([
  ['root.postDetailsLegacy', '/news/vn/post/7-a', { mode: 'news', id: '7', canonical: 'a' }, '/forum/vn/7-a'],
  ['root.postDetails', '/forum/vn/7-a', { mode: 'forum', id: '7', canonical: 'a' }, '/forum/vn/7-a'],
  ['root.seriesDetails', '/forum/vn/series/3-b', { id: '3', canonical: 'b' }, '/forum/vn/series/3-b'],
  ['root.author', '/forum/vn/author/Linh', { author: 'Linh' }, '/forum/vn/author/linh?page=2'],
  ['root.press', '/btc/vn/press', { mode: 'btc' }, '/home/vn/press'],
  ['root.offerDetails', '/btc/vn/offers/1-a', { mode: 'btc' }, '/btc/vn/offers/1-a'],
])('%s at %s has one address, whatever way leads there', (type, pathname, payload, canonical) => {
  expect(headAt(type, pathname, payload, { page: '2' }).canonical).toBe(`https://x.test${canonical}`);
});
