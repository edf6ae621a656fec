/*
 * Fixes how the address helpers read, compare and rebuild addresses, with odd spellings that a
 * simple text comparison would get wrong.
 */
import { addHeadersAsQueryString, extractUrl, isOwnOrigin, isUrlDomainInList, moveToDomain } from './addresses';

test('an address carries what the page has to know of the app, once and as it is now', () => {
  // The old version 0.1 must be replaced, not doubled, while the page's own `name` and the
  // fragment survive.
  const address = addHeadersAsQueryString('https://a.test/btc/vn?MOBILE_APP_VERSION=0.1&name=x%20y#top');
  const { searchParams, hash } = new URL(address);
  expect(Object.fromEntries(searchParams)).toEqual({
    MOBILE_APP_VERSION: '1.0.0',
    MOBILE_DIST_TYPE: 'store',
    MOBILE_PLATFORM: 'android',
    name: 'x y',
  });
  expect(hash).toBe('#top');
  // Applying it twice gives the same text, so an address may pass through more than once.
  expect(addHeadersAsQueryString(address)).toBe(address);
  expect(addHeadersAsQueryString('')).toBe('');
});

test.each([
  ['vantorix://a.test/btc/?login=1', 'https://', 'a.test', 'btc/?login=1'],
  ['http://A.test/x', 'http://', 'a.test', 'x'],
  ['HTTPS://a.test/x', 'https://', 'https:', '/a.test/x'],
  ['a.test', 'https://', 'a.test', null],
  ['/path', 'https://', '/path', null],
  ['https://Example.test:8443?x=1', 'https://', 'example.test:8443?x=1', null],
  ['', 'https://', null, null],
])('"%s" is taken apart', (text, protocol, hostname, path) => {
  expect(extractUrl(text)).toEqual({ protocol, hostname, path });
});

const own = ['https://a.test', 'https://b.test:8443'];
test.each([
  ['https://A.TEST/p', true, true],
  ['https://b.test:8443/p', true, true],
  ['vantorix://a.test/btc', true, false],
  // Loads inside, but whoever sits on the line could have written it.
  ['http://a.test/p', true, false],
  ['https://www.a.test/p', false, false],
  ['https://b.test/p', false, false],
  ['https://a.test@evil.test/p', false, false],
  ['https://evil.test\\@a.test/p', false, false],
  ['https://evil.test/https://a.test/', false, false],
  ['about:blank', false, false],
  ['null', false, false],
  ['', false, false],
])('"%s" is ours: %s; may hear us: %s', (address, isOurs, mayHear) => {
  expect([isUrlDomainInList(address, own), isOwnOrigin(address, own)]).toEqual([isOurs, mayHear]);
});

test.each([
  ['https://a.test/btc/vn?x=1#y', 'btc/vn?x=1#y'],
  ['HTTPS://a.test/btc', 'btc'],
  ['vantorix://a.test//evil.test/btc', 'evil.test/btc'], // two slashes would lead to that host
  ['javascript:alert(1)', ''],
])('the page %s moves to another domain', (address, path) => {
  // Protocol and port come from the target domain. An address that is not of the web leaves only
  // the domain's root.
  expect(moveToDomain(address, 'http://localhost:9080')).toBe(`http://localhost:9080/${path}`);
});
