/*
 * Checks two ways of getting money into a wallet: linking an account at another bank, and paying
 * out somebody else's withdrawal. Both go through the API as signed-in users.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a bank account is linked by the customer whom the bank asked, once', async () => {
  const thandi = exchange.as('thandi');
  const methods = '/api/v2/banking/available_deposit_methods?amount=500&country_code=za';
  const { par_url } = (await thandi('POST', '/api/v1/stitch_linked_bank_accounts')).body;
  const page = (await thandi('GET', new URL(par_url).pathname)).text;
  // The page writes "&" as "&amp;" inside its links, so the pattern has to as well. The first
  // match is the first bank's link.
  const [, code, state] = /code=(\w+)&amp;state=(\w+)/.exec(page) ?? [];
  const activate = (who: typeof thandi) => who('PUT', '/api/v1/stitch_linked_bank_accounts/activate', { code, state });
  // A refused try by another user must not use up the link: thandi's own try right after it still
  // works. Her second one fails, because success does use it up.
  expect((await activate(exchange.as('linh'))).status).toBe(422);
  const { body: account } = await activate(thandi);
  expect((await activate(thandi)).status).toBe(422);
  expect((await thandi('GET', methods)).body.stitch_linked_accounts).toEqual([account]);
});

test('whoever pays out a withdrawal gets the money in their wallet, and nobody else pays it too', async () => {
  const linh = exchange.as('linh');
  const list = '/api/v1/fiat_withdrawals/awaiting';
  const query = `${list}?currency=VND&up_to_fiat_amount=600000`;
  const [first, ...others] = (await linh('GET', query)).body;
  const { ledger, users } = exchange.sandbox;
  const tokens = () => Number(ledger.account(users.named('linh').id, 'vndk').balance);
  const before = tokens();

  const { ref } = (await linh('POST', list, { id: first.id, currency: 'VND' })).body;
  expect((await exchange.as('arjun')('POST', list, { id: first.id, currency: 'VND' })).status).toBe(422);
  // What nobody picked stays on offer, in the same order.
  expect((await linh('GET', query)).body).toEqual(others);
  const { trade } = (await linh('GET', `/api/v1/trades/${ref}`)).body;
  expect(trade).toMatchObject({ status: 'unpaid', fiat_amount: first.fiat_amount, is_fiat_token_trade: true });

  await linh('POST', '/sandbox/api/release-trade', { ref });
  // Compared with the balance from before, so the test doesn't depend on what the wallet held at
  // the start.
  expect(tokens() - before).toBe(Number(first.fiat_amount) + Number(first.bonus_amount));
});
