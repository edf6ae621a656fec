/*
 * Spins two kinds of wheel and checks the ledger against the gift named in the answer. The
 * newcomer's wheel pays in parts as its conditions are met, while the other pays at once. The
 * operator's commands stand in for a changed level and for a new turn.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('a newcomer gets a gift part by part, as the answer says', async () => {
  const { as, sandbox, operate } = exchange;
  const { id } = sandbox.users.named('thandi');
  const before = sandbox.ledger.available(id, 'zark');
  const won = () => sandbox.ledger.available(id, 'zark').minus(before).toNumber();
  // Puts the user back to level 1 before the spin, so that the 'kyc' condition is still unmet in
  // the answer.
  await operate('user-level', { username: 'thandi', level: '1' });
  const { body } = await as('thandi')('POST', '/api/v1/lucky_wheels/spin_to_win/spin');
  expect(body.conditions).toEqual([
    { type: 'kyc', percent: 20, met: false },
    { type: 'sale', percent: 80, met: false },
  ]);
  expect(won()).toBe(0);
  // Level 2 is reached twice, yet the 20 percent may come only once.
  for (const level of ['2', '1', '2']) await operate('user-level', { username: 'thandi', level });
  const gift = Number.parseInt(body.gift, 10);
  expect(won()).toBe(gift * 0.2);

  const order = { source_coin: 'usdt', destination_coin: 'zar', source_amount: '50' };
  // Two sales, to show that the second brings nothing more. The clock moves 20 seconds after each
  // order.
  for (const _ of ['first', 'second']) {
    await as('thandi')('POST', '/api/v1/amm_orders', { ...order, estimated_destination_amount: '1' });
    sandbox.clock.advance(20_000);
  }
  const gifts = sandbox.ledger.changes(id, 'zark').filter(({ ref }) => ref === 'spin_to_win');
  // The later part is listed first: a gift of 50 would read 40, then 10.
  expect(gifts.map(({ amount }) => Number(amount))).toEqual([gift * 0.8, gift * 0.2]);
});

test('each wheel turns once a day, and its gift is in the wallet', async () => {
  const { as, sandbox, operate } = exchange;
  const { id } = sandbox.users.named('linh');
  const path = '/api/v1/lucky_wheels/solvira';
  const ask = as('linh');
  const before = sandbox.ledger.available(id, 'usdt');
  const [first, second] = await Promise.all([ask('POST', `${path}/spin`), ask('POST', `${path}/spin`)]);
  // Both requests fall on the same day, so the second is refused with 403.
  expect([first.status, second.status]).toEqual([200, 403]);
  const won = first.body.gift.split(' ')[0];
  expect(sandbox.ledger.available(id, 'usdt').minus(before).toFixed()).toBe(won);

  expect((await ask('GET', path)).body).toEqual({ has_turn: false });
  expect((await ask('GET', '/api/v1/lucky_wheels/lucky_10k')).body).toEqual({ has_turn: true });
  await operate('give-wheel-turn', { username: 'linh' });
  expect((await ask('GET', path)).body).toEqual({ has_turn: true });
});
