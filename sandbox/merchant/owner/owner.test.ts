/*
 * Follows an owner from registration to selling, then watches the tea house earn. Time passes only
 * when a test advances the clock, which is how a registration gets its decision and customers
 * come. The requests go through the API, while balances are read straight from the ledger.
 */
import { useExchange } from '../../testing';
import { customers } from './customers';

const exchange = useExchange();
const form = {
  website_url: 'shop.example',
  phone_number: '+84912345678',
  country_code: 'vn',
  document_url: '/uploads/1.png',
  user_note: '',
};
const REGISTRATIONS = '/api/v1/merchant_registration_requests';

test('a business is checked, and then its owner sells and has a shop that keeps its logo', async () => {
  const linh = exchange.as('linh');
  const product = { name: 'Coffee', price: '3.50', description: '' };
  expect((await linh('POST', '/api/v1/merchant/merchant_products', product)).status).toBe(422);
  // Before any registration the answer is the JSON value null, so its text is compared.
  expect((await linh('GET', `${REGISTRATIONS}/last`)).text).toBe('null');

  await linh('POST', REGISTRATIONS, form);
  // A second request is refused while the first still waits for its decision.
  expect((await linh('POST', REGISTRATIONS, form)).status).toBe(422);
  exchange.sandbox.clock.advance(15_000);
  expect((await linh('GET', `${REGISTRATIONS}/last`)).body.status).toBe('approved');

  const { body } = await linh('POST', '/api/v1/merchant/merchant_products', product);
  // The price loses its trailing zero, as it is stored as a decimal. Without a name of its own,
  // the shop goes by the username.
  expect(body).toMatchObject({ name: 'Coffee', price: '3.5', coin_currency: 'usdt', merchant_name: 'linh' });
  expect((await exchange.as('chidi')('GET', `/api/v1/merchant/merchant_products/${body.id}`)).status).toBe(404);

  const logo_url = await exchange.upload('linh', 'logo.png');
  await linh('PUT', '/api/v1/merchant_profiles', { logo_url });
  // Sends only the payment options: the logo set before has to survive.
  const changed = await linh('PUT', '/api/v1/merchant_profiles', { preferred_payment_options: ['buy_coin'] });
  expect(changed.body).toMatchObject({ logo_url, preferred_payment_options: ['buy_coin'] });
});

test('a business that we cannot find is told why, and can ask again', async () => {
  const linh = exchange.as('linh');
  // Only the website differs from the form that is approved above, so it decides the outcome.
  await linh('POST', REGISTRATIONS, { ...form, website_url: 'refuse.example' });
  exchange.sandbox.clock.advance(15_000);
  expect((await linh('GET', `${REGISTRATIONS}/last`)).body).toMatchObject({ status: 'rejected' });
  expect((await linh('POST', REGISTRATIONS, form)).status).toBe(200);
});

test('somebody buys at the tea house each minute, and what they pay is in its wallet and its list', async () => {
  const { ledger, users, clock } = exchange.sandbox;
  const chidi = users.named('chidi').id;
  const read = async (query = '') =>
    (await exchange.as('chidi')('GET', `/api/v1/merchant/merchant_charges?per_page=100${query}`)).body.merchant_charges;
  const [balance, before] = [Number(ledger.available(chidi, 'usdt')), await read()];
  customers(exchange.sandbox).comeAgain();
  // Five customers come, at 60, 120, 180, 240 and 300 seconds. The last needs up to 15 seconds to
  // decide and a little more for the payment, hence the 20 seconds.
  clock.advance(5 * 60_000 + 20_000);
  // The list starts with the newest, so cutting the known number off its end leaves the new ones.
  // This needs a list that wasn't empty before, as slice(0, -0) gives nothing.
  const fresh = (await read()).slice(0, -before.length);
  expect(fresh).toHaveLength(5);
  const paid = fresh.filter((one: { status: string }) => one.status === 'completed');
  const earned = paid.reduce((sum: number, one: { coin_amount: string }) => sum + Number(one.coin_amount), 0);
  expect(Number(ledger.available(chidi, 'usdt')) - balance).toBeCloseTo(earned, 6);
  // The tea house's past reaches back up to 84 days, so a week holds fewer charges than 90 days.
  expect((await read('&timeline=7d')).length).toBeLessThan((await read('&timeline=90d')).length);
});
