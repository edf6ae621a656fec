/*
 * Sends forms that hold a record, a list or a number in place of a text, and expects the same
 * refusal for each. The last test sends a proper form, to show that the check doesn't simply
 * refuse everything.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test.each([
  ['/api/v1/users/update', { name: { a: 1 } }],
  ['/api/v1/posts/submit', { title: 'What I learned', content: 'A lot', description: { a: 1 }, country_code: 'vn' }],
  ['/api/v1/payer/merchant_checkouts', { merchantUsername: 'pagebound', coinAmount: '5', description: ['a'] }],
  ['/api/v1/contact_messages', { contact_message: { email: 'a@b.vn', message: { a: 1 } } }],
  ['/api/v1/my_mission_offers', { title: 'Find a café', requirements: { a: 1 } }],
  ['/api/v1/trades', { offer_id: 1, transfer_bank: { a: 1 } }],
  ['/api/v1/messages', { trade_id: 1, content: 5 }],
  ['/api/v1/price_alerts', { coin_currency: 'btc', fiat_currency: ['vnd'], fiat_amount: 5 }],
  ['/api/v1/my_offers', { offer_type: 'sell', payment_details: { bank_name: {} } }],
])('%s takes nothing else where others read a text', async (path, request) => {
  const { status, body } = await exchange.as('linh')('POST', path, request);
  expect([status, body.message]).toEqual([422, 'Enter a text.']);
});

test('forms with texts arrive', async () => {
  // `contact_message` is a record and still passes: its name is excepted from the text fields, so
  // only the fields inside it are looked at.
  const contact_message = { name: 'Ngozi', email: 'ngozi@example.com', company: '', message: 'A course about coins' };
  expect((await exchange.as()('POST', '/api/v1/contact_messages', { contact_message })).status).toBe(200);
});
