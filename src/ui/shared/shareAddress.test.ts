/*
 * Builds share addresses and reads them back with `URL`, so what is compared is what a network
 * would get after decoding.
 */
import { getSocialNetworkShareUrl, getSocialNetworkShareUrls } from './shareAddress';

/**
 * Has "?", "&", "=" and "#" of its own: unless it is encoded, the query would be cut at one of
 * them.
 */
const page = 'https://vantorix.com/btc/vn?ref=linh&utm_source=app#top';
const shared = { encodedUrl: encodeURIComponent(page), encodedTitle: encodeURIComponent('Buy Bitcoin') };

test.each(['facebook', 'twitter', 'reddit', 'weibo', 'renren'])('%s gets the whole address', network => {
  const query = new URL(getSocialNetworkShareUrl(network, shared)).searchParams;
  expect([...query.values()]).toContain(page);
});

test('a share with Facebook carries what its dialog asks for', () => {
  const query = new URL(getSocialNetworkShareUrl('facebook', shared)).searchParams;
  // Compared as a list, so the order of the keys counts too.
  expect([...query.keys()]).toEqual(['app_id', 'display', 'link', 'quote', 'hashtag']);
  expect(query.get('quote')).toBe('Buy Bitcoin');
  expect(query.get('hashtag')).toBe('#Vantorix');
});

test('several networks at once; an unknown one has no page', () => {
  const addresses = getSocialNetworkShareUrls(['reddit', 'unheard'], { encodedUrl: 'a' });
  expect(addresses).toEqual({ redditUrl: 'https://www.reddit.com/submit?url=a&title=', unheardUrl: '' });
});
