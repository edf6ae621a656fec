/*
 * Runs invoices from chidi through the API and follows them to their payers. The two helpers send
 * an invoice and list what a payer finds under a status. The clock of the sandbox stands still
 * until a test advances it, so each step between sending and being paid can be looked at.
 */
import { useExchange } from '../../testing';

const exchange = useExchange();
const payments = async (username: string, status: string) =>
  (await exchange.as(username)('GET', `/api/v1/payer/merchant_charges?status=${status}&per_page=10`)).body
    .merchant_charges;
const send = (payer_username_or_email: string, coin_amount = '5') => {
  // The route refuses merchants without this right. The assignment replaces the whole list of
  // rights, not just this one.
  exchange.sandbox.users.named('chidi').record.allowed_payment_gateway_features = ['invoice'];
  const wanted = { payer_username_or_email, coin_amount, coin_currency: 'usdt', description: 'Tea' };
  return exchange.as('chidi')('POST', '/api/v1/merchant/merchant_invoices', wanted);
};

test('an invoice stands among the payments of its payer, and once paid among the completed ones', async () => {
  const { body: invoice } = await send('arjun');
  expect(await payments('arjun', 'pending')).toMatchObject([{ ref: invoice.ref, coin_amount: '5' }]);
  expect((await exchange.as('arjun')('GET', '/api/v1/users/me')).text).toContain('view_payment');

  const choice = { payment_method: 'vantorix_coin_wallet', payment_coin_currency: 'usdt', payment_coin_amount: '5' };
  await exchange.as('arjun')('POST', `/api/v1/payer/merchant_charges/${invoice.ref}/pay`, choice);
  // Paying doesn't complete a charge at once: it is pre_processing for now, which both sides still
  // find under pending. Three seconds later it has moved to completed.
  expect(await payments('arjun', 'pending')).toHaveLength(1);
  const sent = '/api/v1/merchant/merchant_charges?status=pending&category=invoice&per_page=10';
  const { body: open } = await exchange.as('chidi')('GET', sent);
  expect(open.merchant_charges[0]).toMatchObject({ ref: invoice.ref, status: 'pre_processing' });
  exchange.sandbox.clock.advance(3000);
  expect(await payments('arjun', 'pending')).toEqual([]);
  expect(await payments('arjun', 'completed')).toMatchObject([{ ref: invoice.ref }]);
});

test('inhabitants pay by themselves, others get a mail with the way to pay', async () => {
  const { ledger, users, clock, operator } = exchange.sandbox;
  const { id } = users.named('chidi');
  const before = ledger.available(id, 'usdt');
  await send('pagebound', '7');
  // Ten seconds until the inhabitant pays, and three more for the payment to go through.
  clock.advance(13_000);
  expect(ledger.available(id, 'usdt').minus(before).toFixed()).toBe('7');

  const { body } = await send('friend@elsewhere.example');
  expect(body.payer_username).toBe('friend@elsewhere.example');
  expect(operator.letters()[0]).toMatchObject({ to: 'friend@elsewhere.example' });
  expect(operator.letters()[0]?.link).toContain(`/merchant/confirm/${body.ref}`);
  // The account is added after the invoice was sent, and its email address alone makes the invoice
  // its own: payer_username changes from the address to the name.
  users.add({ username: 'friend', email: 'friend@elsewhere.example' });
  const opened = await exchange.as('friend')('GET', `/api/v1/payer/merchant_charges/${body.ref}`);
  expect(opened.body).toMatchObject({ payer_username: 'friend', description: 'Tea' });
});

test('nobody has us write their words to strangers, or fills mailboxes with invoices', async () => {
  const { operator } = exchange.sandbox;
  const statuses = [];
  // One more than the hundred allowed within an hour, so the first is sent and the last gets 429.
  for (let count = 0; count < 101; count += 1) statuses.push((await send('friend@elsewhere.example')).status);
  expect(operator.letters()[0]?.text).not.toContain('Tea');
  expect([statuses[0], statuses.at(-1)]).toEqual([200, 429]);
});

// In order: the payer is the merchant, the text is neither a user nor an email address, there is
// no text, and the amount is zero.
test.each([
  ['oneself', 'chidi', '5'],
  ['a name that nobody has', 'nobody_here', '5'],
  ['nobody', '', '5'],
  ['somebody, about nothing', 'linh', '0'],
])('no invoice goes to %s', async (_, payer, amount) => {
  expect((await send(payer, amount)).status).toBe(422);
});
