/*
 * Checks how the text of a QR code is split into scheme, address and tag.
 */
import { getCoinAddressFromQrCodeResult, getQrDataFromScanner, readQrCode } from './qrAddress';

test('the scheme of a code is taken off', () => {
  // Only the first colon separates the scheme; a later one stays in the address.
  expect(getQrDataFromScanner('bitcoin:bc1q:x')).toEqual(['bitcoin', 'bc1q:x']);
  expect(['bitcoin:bc1q?amount=1', 'bc1q', '', undefined].map(getCoinAddressFromQrCodeResult)).toEqual([
    'bc1q?amount=1',
    'bc1q',
    '',
    '',
  ]);
});

// The tag may come as `dt` or `memo`; an amount is dropped and outer spaces are trimmed.
test.each([
  ['bitcoin:bc1q?amount=1', 'bc1q', ''],
  [' rHb9?dt=12345 ', 'rHb9', '12345'],
  ['web+stellar:GA7?amount=5&memo=77', 'GA7', '77'],
])('%s is the address %s with the tag "%s"', (text, address, tag) =>
  expect(readQrCode(text)).toEqual({ address, tag }),
);
