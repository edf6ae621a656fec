/*
 * Exercises `pageHead` through `headAt`, which sets the locale and market before each call, so no
 * case depends on an earlier one. The languages are registered once, ahead of all tests. The cases
 * cover three results: the address per language, the single address that several ways in lead to,
 * and pages that are kept from search engines.
 */
import { setEnvConfig } from '@/core/env/globals';
import { setLanguages } from '@/i18n/loadTranslation';
import { pageHead } from '.';

/**
 * Empty word lists are enough, because `headAt` passes a `translate` that hands back the key it
 * was given.
 */
const noWords = async () => ({ first: {}, later: {} as never });

function headAt(
  type: string,
  pathname: string,
  { locale = 'vi', ...payload }: Record<string, unknown> = {},
  query = {},
  isClosed = false,
) {
  setEnvConfig({
    serverEnv: { locale: String(locale), current_country: 'vn', country_locale: { vn: 'vi', th: 'th' } },
  });
  // The spread comes last, so a case can replace `mode`. `locale` was taken out before and never
  // counts as a route parameter.
  const place = { type, pathname, query, payload: { mode: 'home', country: 'vn', ...payload } };
  return pageHead(place, { site: 'https://x.test', translate: key => key, title: 'Page', isClosed });
}

beforeAll(() => setLanguages({ en: noWords, vi: noWords, fr: noWords }));

test('a page has one lasting address in each language that we speak, and stands for the one that is read', () => {
  // `country_locale` gives vn the language vi, so Vietnamese has the bare address while the others
  // carry a suffix such as `vn-en`.
  const addresses = { vi: 'https://x.test/btc/vn', en: 'https://x.test/btc/vn-en', fr: 'https://x.test/btc/vn-fr' };
  for (const [locale, canonical] of Object.entries(addresses))
    expect(headAt('root.landing', '/btc/vn', { mode: 'btc', locale })).toMatchObject({
      canonical,
      languages: addresses,
    });
});

// Every row is opened with `page=2`, which survives just where `hasPages` agrees: the author, the
// news landing page and the news forum. The press page belongs to no area here, so `/btc` turns
// into `/home`. The offer takes its area from the payload's `btc`, not from `/eth` in the
// pathname.
test.each([
  ['root.postDetailsLegacy', '/news/vn/post/7-a', { mode: 'news', id: '7', canonical: 'a' }, '/forum/vn/7-a'],
  ['root.postDetails', '/forum/vn/7-a', { mode: 'forum', id: '7', canonical: 'a' }, '/forum/vn/7-a'],
  ['root.seriesDetails', '/forum/vn/series/3-b', { id: '3', canonical: 'b' }, '/forum/vn/series/3-b'],
  ['root.author', '/forum/vn/author/Linh', { author: 'Linh' }, '/forum/vn/author/linh?page=2'],
  ['root.landing', '/news/vn', { mode: 'news' }, '/news/vn?page=2'],
  ['root.forum', '/news/vn/blog', { mode: 'news', alias: 'blog' }, '/news/vn?page=2'],
  ['root.landing', '/btc/vn', { mode: 'btc' }, '/btc/vn'],
  ['root.press', '/btc/vn/press', { mode: 'btc' }, '/home/vn/press'],
  ['root.offerDetails', '/eth/vn/offers/1-old', { mode: 'btc', id: '1', canonical: 'a' }, '/btc/vn/offers/1-a'],
  ['root.policy', '/home/vn/policy-terms/k3y', { page: 'terms', login_token: 'k3y' }, '/home/vn/policy-terms'],
])('%s at %s has one address, whatever way leads there', (type, pathname, payload, canonical) => {
  expect(headAt(type, pathname, payload, { page: '2' }).canonical).toBe(`https://x.test${canonical}`);
});

test('search engines keep no address that holds a key, and an invitation still has its words and picture', () => {
  // This state has no entry among the heads, so `pageHead` returns before it builds any address
  // from the pathname.
  const confirmation = headAt('root.sellOrders', '/home/vn/sell_orders/confirm/k3y', { verify_token: 'k3y' });
  expect(confirmation.robots).toBe('noindex');
  expect(JSON.stringify(confirmation)).not.toContain('k3y');
  const invitation = headAt('root.login_referral_join', '/home/vn/join/linh', {}, {}, true);
  expect(invitation).toMatchObject({ title: 'cano_title_home', description: 'cano_desc_home', robots: 'noindex' });
  expect(invitation.image).toMatch(/cover.*jpg$/);
});
