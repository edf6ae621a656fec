/*
 * Checks the ways in which somebody without an account comes to a charge: a checkout link, an
 * amount typed in the app, and the order of a product. Each valid request makes a charge, which is
 * then read back by its ref. The other tests send links with a wrong shop, price or return address
 * and look at how they are answered.
 */
import { useExchange } from '../../testing';

const exchange = useExchange();
const CHECKOUTS = '/api/v1/payer/merchant_checkouts';

test('a stranger comes from a checkout or types an amount, and finds what is to be paid', async () => {
  // Without a name, as() sends requests of somebody who isn't signed in.
  const stranger = exchange.as();
  const fromLink = {
    merchantUsername: 'pagebound',
    coinCurrency: 'btc',
    coinAmount: '0.001',
    cancelledOrCompletedCallbackUrl: 'https://pagebound.example/thanks',
  };
  // The names are in snake case here and in camel case above; the route takes both.
  const typed = { merchant_username: 'pagebound', coin_amount: '12.5', coin_currency: 'usdt', description: 'A book' };
  for (const [asked, found] of [
    [fromLink, { coin_currency: 'btc', cancelled_or_completed_redirect_url: 'https://pagebound.example/thanks' }],
    [typed, { coin_currency: 'usdt', coin_amount: '12.5', description: 'A book' }],
    [{ merchantUsername: 'pagebound', fiatCurrency: 'zar', fiatAmount: '180' }, { price_type: 'fiat' }],
  ]) {
    const { ref } = (await stranger('POST', CHECKOUTS, asked)).body;
    const { body } = await stranger('GET', `/api/v1/payer/merchant_charges/anonymous/${ref}`);
    expect(body).toMatchObject({ ...found, merchant_name: 'Pagebound Books', status: 'pending' });
    expect(body).not.toHaveProperty('deposit_addresses');
  }
});

test('a link that anybody can write leads nobody from a shop to somebody else', async () => {
  // It begins with the shop's whole address, so comparing only the beginnings would let it pass.
  const cancelledOrCompletedCallbackUrl = 'https://pagebound.example.evil.example/thanks';
  const asked = {
    merchantUsername: 'pagebound',
    coinCurrency: 'usdt',
    coinAmount: '1',
    cancelledOrCompletedCallbackUrl,
  };
  const { status, body } = await exchange.as()('POST', CHECKOUTS, asked);
  // The customer can still pay: the charge is made, only without the way back.
  expect([status, body.cancelled_or_completed_redirect_url]).toEqual([200, undefined]);
});

// The script's case names no coin, which then falls back to usdt, and its amount is fine, so
// nothing but the address is left to be refused.
test.each([
  ['no such shop', { merchantUsername: 'nobody', coinCurrency: 'usdt', coinAmount: '1' }],
  ['somebody who is no shop', { merchantUsername: 'thandi', coinCurrency: 'usdt', coinAmount: '1' }],
  ['no price', { merchantUsername: 'pagebound' }],
  ['no amount', { merchantUsername: 'pagebound', coinCurrency: 'usdt', coinAmount: '-1' }],
  ['no coin that we know', { merchantUsername: 'pagebound', coinCurrency: 'gold', coinAmount: '1' }],
  [
    'a script to return to',
    { merchantUsername: 'pagebound', coinAmount: '1', cancelledOrCompletedCallbackUrl: 'javascript:alert(1)' },
  ],
])('a link with %s is refused', async (_, asked) => {
  expect((await exchange.as()('POST', CHECKOUTS, asked)).status).toBe(422);
});

// checkLink takes digits with at most one point, so the comma, the minus and the e each fail. 1e9
// matters because it would otherwise be a readable number.
test.each(['1,000', '-5', '1e9'])(
  'whoever follows a link over %s reads that the shop has to mend it',
  async fiatAmount => {
    const asked = { merchantUsername: 'pagebound', fiatCurrency: 'ngn', fiatAmount };
    const { status, body } = await exchange.as()('POST', CHECKOUTS, asked);
    expect([status, body.message]).toEqual([422, expect.stringContaining('Ask the shop for a new link')]);
  },
);

test('a product is ordered by whoever has its address, and paid as a charge', async () => {
  const [product] = (await exchange.as('chidi')('GET', '/api/v1/merchant/merchant_products')).body.merchant_products;
  const stranger = exchange.as();
  expect((await stranger('GET', `/api/v1/payer/merchant_products/${product.ref}`)).body).toEqual(product);

  const order = (quantity: unknown) =>
    stranger('POST', '/api/v1/payer/merchant_orders', { quantity, merchant_product_ref: product.ref });
  // Zero is below one, 1.5 is no whole number, and x becomes NaN.
  expect([(await order(0)).status, (await order(1.5)).status, (await order('x')).status]).toEqual([422, 422, 422]);
  const { merchant_charge_ref: ref } = (await order(3)).body;
  // The order names no payer, so linh can open a charge that a stranger has made.
  const { body: charge } = await exchange.as('linh')('GET', `/api/v1/payer/merchant_charges/${ref}`);
  // Close, not equal, because the product on the right is worked out in floating point.
  expect(Number(charge.coin_amount)).toBeCloseTo(3 * product.price);
  expect(charge.description).toContain(product.name);
});
