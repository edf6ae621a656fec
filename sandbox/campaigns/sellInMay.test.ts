import { useExchange } from '../testing';

const exchange = useExchange();
const path = '/api/v1/lucky_trade_campaigns/sell_in_may';

test('each box is opened once, and what was in it is in the wallet', async () => {
  const { as, sandbox } = exchange;
  const { id } = sandbox.users.named('linh');
  const ask = as('linh');
  const before = sandbox.ledger.available(id, 'usdt');
  const open = (spin_type: string) => ask('POST', `${path}/spin`, { spin_type });
  const answers = await Promise.all([open('daily'), open('daily'), open('daily'), open('trade')]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 422, 422]);
  expect(answers[0]?.body).toMatchObject({ gift_type: 'coin_gift', amount: '2', currency: 'usdt' });
  expect(sandbox.ledger.available(id, 'usdt').minus(before).toFixed()).toBe('2');

  const { body } = await ask('GET', `${path}/info`);
  expect(body).toMatchObject({ spins: [{ left: 0 }, { left: 0 }], gifts: [{ amount: '2' }] });
});
