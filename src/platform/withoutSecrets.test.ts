/*
 * Feeds `withoutSecrets` with paths, encoded addresses, tokens and plain text, and compares the
 * whole result, so that whatever surrounds a secret must survive.
 */
import { withoutSecrets } from './withoutSecrets';

// The last row has "code" without `=` or a quoted value after it, so it must stay as it is.
test.each([
  ['https://vantorix.test/btc/vn-vi/login/S3CRET?noapp=1', 'https://vantorix.test/btc/vn-vi/login/…?noapp=1'],
  ['/home/vn/buy_sell_orders/confirm/S3CRET', '/home/vn/buy_sell_orders/confirm/…'],
  ['?to=%2Fbtc%2Fvn%2Flogin%2FS3CRET&a=1', '?to=%2Fbtc%2Fvn%2Flogin%2F…&a=1'],
  ['?to=%252fbtc%252fvn%252flogin%252fS3CRET', '?to=%252fbtc%252fvn%252flogin%252f…'],
  ['/oauth#access_token=S3CRET&state=1', '/oauth#access_token=…&state=1'],
  ['Unexpected {"login_token": "S3CRET", "id": 1}', 'Unexpected {"login_token": "…", "id": 1}'],
  ['The server answered with the status code 500', 'The server answered with the status code 500'],
])('%s', (text, told) => {
  expect(withoutSecrets(text)).toBe(told);
});
