import { withoutSecrets } from './withoutSecrets';

test.each([
  ['https://vantorix.test/btc/vn-vi/login/S3CRET?noapp=1', 'https://vantorix.test/btc/vn-vi/login/…?noapp=1'],
  ['/oauth#access_token=S3CRET&state=1', '/oauth#access_token=…&state=1'],
  ['Unexpected {"login_token": "S3CRET", "id": 1}', 'Unexpected {"login_token": "…", "id": 1}'],
  ['The server answered with the status code 500', 'The server answered with the status code 500'],
])('%s', (text, told) => {
  expect(withoutSecrets(text)).toBe(told);
});
