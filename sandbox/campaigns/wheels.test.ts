import { useExchange } from '../testing';

const exchange = useExchange();

test('each wheel turns once a day, and its gift is in the wallet', async () => {
  const { as, sandbox, operate } = exchange;
  const { id } = sandbox.users.named('linh');
  const path = '/api/v1/lucky_wheels/solvira';
  const ask = as('linh');
  const before = sandbox.ledger.available(id, 'usdt');
  const [first, second] = await Promise.all([ask('POST', `${path}/spin`), ask('POST', `${path}/spin`)]);
  expect([first.status, second.status]).toEqual([200, 403]);
  const won = first.body.gift.split(' ')[0];
  expect(sandbox.ledger.available(id, 'usdt').minus(before).toFixed()).toBe(won);

  expect((await ask('GET', path)).body).toEqual({ has_turn: false });
  expect((await ask('GET', '/api/v1/lucky_wheels/lucky_10k')).body).toEqual({ has_turn: true });
  await operate('give-wheel-turn', { username: 'linh' });
  expect((await ask('GET', path)).body).toEqual({ has_turn: true });
});
