/*
 * Sends deposits and withdrawals through the API and moves the sandbox clock by hand, past the
 * three seconds a transfer takes and the ten seconds between two steps of growth. What the API
 * then reports is checked against the ledger and the makers.
 */
import { makers } from '../../swap/makers';
import { useExchange } from '../../testing';

const now = useExchange();
const funds = '/api/v1/earn_funds';

test('coins come back from a fund with what they earned, and nothing is lost on the way', async () => {
  const { as, sandbox } = now;
  const { clock, ledger, users } = sandbox;
  const linh = as('linh');
  const { id } = users.named('linh');
  const owned = makers(sandbox).everything();
  const before = ledger.available(id, 'usdt');
  const held = async () => (await linh('GET', `${funds}/1`)).body.current_user_asset_value;

  await linh('POST', '/api/v1/earn_deposits', { earnFundId: 1, coinAmount: '100' });
  // The deposit is still pending: its coins are frozen, but no shares have been bought.
  expect(await held()).toBe('0');
  clock.advance(3000);
  expect(await held()).toBe('100');
  // A minute holds six steps of growth: 100 × 1.0001^6 is 100.060015, which is cut to 100.06.
  clock.advance(60_000);
  const grown = await held();
  expect(grown).toBe('100.06');

  const tooMuch = await linh('POST', '/api/v1/earn_withdrawals', { earnFundId: 1, coinAmount: '100.07' });
  expect(tooMuch.status).toBe(422);
  // Taking out exactly the value sets the shares to zero, so no remainder goes on growing.
  await linh('POST', '/api/v1/earn_withdrawals', { earnFundId: 1, coinAmount: grown });
  clock.advance(3000);
  expect(await held()).toBe('0');
  expect(ledger.available(id, 'usdt').minus(before).toFixed()).toBe('0.06');
  expect(makers(sandbox).everything()).toEqual(owned);
  const { earn_withdrawals } = (await linh('GET', '/api/v1/earn_withdrawals?earn_fund_id=1')).body;
  expect(earn_withdrawals).toMatchObject([{ coin_amount: '100.06', status: 'processed' }]);
});

// The refusal comes before the entry is made, which is why the list of deposits stays empty.
test('a full fund takes nothing', async () => {
  const { status } = await now.as('linh')('POST', '/api/v1/earn_deposits', { earnFundId: 3, coinAmount: '0.001' });
  expect(status).toBe(422);
  expect((await now.as('linh')('GET', '/api/v1/earn_deposits')).body.earn_deposits).toEqual([]);
});

test('each fund has a history of three pages, which grows by the minute', async () => {
  const page = async () => (await now.as()('GET', `${funds}/2/rebalance_records?page=3`)).body;
  // The 23 records from the start make pages of 10, 10 and 3. A minute later there are 24, and the
  // last page has four.
  expect(await page()).toMatchObject({ meta: { total_pages: 3 }, earn_rebalance_records: { length: 3 } });
  now.sandbox.clock.advance(60_000);
  expect((await page()).earn_rebalance_records).toHaveLength(4);
});
