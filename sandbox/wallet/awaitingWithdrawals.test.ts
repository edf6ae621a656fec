/*
 * Takes one withdrawal through the API: linh lists those up to 600000 VND, picks the first and
 * releases the trade that this opens.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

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
  // The picked one leaves the list as soon as its trade is open, not only once it is paid.
  expect((await linh('GET', query)).body).toEqual(others);
  const { trade } = (await linh('GET', `/api/v1/trades/${ref}`)).body;
  expect(trade).toMatchObject({ status: 'unpaid', fiat_amount: first.fiat_amount, is_fiat_token_trade: true });

  await linh('POST', '/sandbox/api/release-trade', { ref });
  // The payer sends `fiat_amount` but gets tokens for that and the bonus.
  expect(tokens() - before).toBe(Number(first.fiat_amount) + Number(first.bonus_amount));
});
