/*
 * Compares what the friendship race says it gives with what reaches the wallet, also when somebody
 * asks again or asks from another country.
 */
import { useExchange } from '../testing';

const exchange = useExchange();

test('what the race names as a reward is in the wallet, once', async () => {
  const { as, sandbox } = exchange;
  const { id } = sandbox.users.named('linh');
  const balance = () => sandbox.ledger.available(id, 'usdt');
  const before = balance();
  const ask = () => as('linh')('POST', '/api/v1/game_friendship_races/progress');
  const { body } = await ask();
  // Asked again on purpose: a second payment would make the balance grow by twice the named sum.
  await ask();
  const named = body.data.reduce((sum: number, step: { reward_amount: string }) => sum + Number(step.reward_amount), 0);
  // Without this, a race that names and pays nothing would pass.
  expect(named).toBeGreaterThan(0);
  expect(balance().minus(before).toNumber()).toBe(named);

  const cookie = `market=za; session=${sandbox.users.signIn(sandbox.users.named('linh'))}`;
  const abroad = await as()('POST', '/api/v1/game_friendship_races/progress', {}, { cookie });
  expect(abroad.body.data[0]).toMatchObject({ friends_count: 3, reward_amount: '0' });
});
