/*
 * Checks how scanned text is taken apart into a scheme, an address and a tag.
 */
import { getCoinAddressFromQrCodeResult, getQrDataFromScanner, readQrCode } from './qrAddress';

// The cut is at the first colon, so a second one stays in the rest. Text without a colon comes
// back whole, and a missing one as ''.
test('the scheme of a code is taken off', () => {
  expect(getQrDataFromScanner('bitcoin:bc1q:x')).toEqual(['bitcoin', 'bc1q:x']);
  expect(['bitcoin:bc1q?amount=1', 'bc1q', '', undefined].map(getCoinAddressFromQrCodeResult)).toEqual([
    'bc1q?amount=1',
    'bc1q',
    '',
    '',
  ]);
});

// A token request without a receiver gives an empty address, never the token's own.
test.each([
  ['bitcoin:bc1q?amount=1', 'bc1q', ''],
  [' rHb9?dt=12345 ', 'rHb9', '12345'],
  ['web+stellar:GA7?amount=5&memo=77', 'GA7', '77'],
  ['ethereum:0xAb1@137?value=1', '0xAb1', ''],
  // It asks for a token: the address in front is the token's, where coins are lost.
  ['ethereum:0xdAC17@1/transfer?address=0xAb1&uint256=5e6', '0xAb1', ''],
  ['ethereum:0xdAC17/transfer?uint256=5e6', '', ''],
])('%s is the address %s with the tag "%s"', (text, address, tag) =>
  expect(readQrCode(text)).toEqual({ address, tag }),
);
