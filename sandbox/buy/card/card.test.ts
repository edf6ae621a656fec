/*
 * Buys coin by card as linh, from the quote through the payment to the partner's decision, and
 * reads the wallet to see what came. Time passes only by moving the sandbox's clock.
 */
import { useExchange } from '../../testing';

const exchange = useExchange();
const ask = async (path: string, body: object) => exchange.as('linh')('POST', `/api/v1/simplex/${path}`, body);
const own = () => Number(exchange.sandbox.ledger.available(exchange.sandbox.users.named('linh').id, 'btc'));
const currencies = { coin_currency: 'btc', fiat_currency: 'USD' };

async function begin(fiat_amount = '100') {
  const { body: quote } = await ask('quotes', { ...currencies, fiat_amount });
  return { quote, payment: await ask('payments', { ...quote, ...currencies }) };
}

test('coin that was paid for comes once, and none for a card that was refused', async () => {
  const before = own();
  const { quote, payment } = await begin();
  // The form encodes the percent sign once more, so the partner's page receives `a%20b` and must
  // decode it itself to show `a b`.
  const form = new URLSearchParams({ payment_id: payment.body.payment_id, email: 'a%20b' }).toString();
  const type = { 'content-type': 'application/x-www-form-urlencoded' };
  const page = await exchange.as()('POST', '/sandbox/card-partner', form, type);
  expect(page.text).toContain('<dd>a b</dd>');

  const decide = (id: string, outcome: string) => exchange.as()('POST', `/sandbox/card-partner/${id}/${outcome}`);
  const back = await decide(payment.body.payment_id, 'paid');
  expect(back.headers.location).toBe(payment.body.return_url);
  // The same payment is approved twice, yet the sum below has room for one delivery only.
  await decide(payment.body.payment_id, 'paid');
  await decide((await begin()).payment.body.payment_id, 'refused');
  exchange.sandbox.clock.advance(6000);
  // Sums of floating-point numbers may be slightly off, so they are compared to eight decimals,
  // the smallest unit of a bitcoin.
  expect(own()).toBeCloseTo(before + Number(quote.coin_amount), 8);
});

test('a price holds for a minute, and the limits for whatever is paid', async () => {
  const { body: quote } = await ask('quotes', { ...currencies, coin_amount: '0.01' });
  exchange.sandbox.clock.advance(61_000);
  expect((await ask('payments', { ...quote, ...currencies })).body.message).toContain('This price has expired');
  // The lower limit itself is allowed: 50 passes and 49.99 doesn't.
  expect((await begin('50')).payment.status).toBe(200);
  expect((await begin('49.99')).payment.status).toBe(422);
  expect((await begin('20000.01')).payment.status).toBe(422);
});
