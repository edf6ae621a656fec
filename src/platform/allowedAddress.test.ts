/*
 * Runs both address gates over tables of good and bad addresses, looking only at whether anything
 * comes back, and checks one mail address to the letter.
 */
import { allowedAddress, returnAddress } from './allowedAddress';

// Blanks and control characters go before the check: '/\t/evil.test' becomes '//evil.test', which
// is no path of the site.
test.each([
  ['https://vantorix.com/btc?x=1#y', true],
  ['HTTP://vantorix.com', true],
  ['mailto:help@vantorix.com', true],
  ['vantorix://btc/vn', true],
  ['/btc/vn', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  [' \u0001javascript:alert(1)', false],
  ['data:text/html,<script>', false],
  ['intent://scan/#Intent;end', false],
  ['//evil.test', false],
  ['/\\evil.test', false],
  ['/\t/evil.test', false],
  ['evil.test', false],
])('%j may be opened: %s', (address, isAllowed) => {
  expect(allowedAddress(address) !== undefined).toBe(isAllowed);
});

// The inner space must become %20 before the remaining blanks are stripped, or the subject would
// read "Androidengineer".
test('the words of a mail keep their distance', () => {
  expect(allowedAddress(' mailto:jobs@vantorix.com?subject=Android engineer\n')).toBe(
    'mailto:jobs@vantorix.com?subject=Android%20engineer',
  );
});

test.each([
  ['https://shop.test/back?ok=1', true],
  ['coolshop://back', true],
  ['http://shop.test', false],
  ['java\tscript:alert(1)', false],
  ['JavaScript://%0aalert(1)', false],
  ['data:text/html,<script>', false],
  ['file:///etc/passwd', false],
  ['/btc/vn', false],
  [undefined, false],
])('%j leads back to an app: %s', (address, isAllowed) => {
  expect(returnAddress(address) !== undefined).toBe(isAllowed);
});
