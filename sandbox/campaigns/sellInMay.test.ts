/*
 * Spins boxes and releases trades through the sandbox's API, then reads the counts and the wallet
 * back. The first test sends four spins at the same moment and expects two to pass. The second
 * buys from two sellers and watches how many trade boxes are left after each release.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
const path = '/api/v1/lucky_trade_campaigns/sell_in_may';

test('each box is opened once, and what was in it is in the wallet', async () => {
  const { as, sandbox } = exchange;
  const { id } = sandbox.users.named('linh');
  const ask = as('linh');
  const before = sandbox.ledger.available(id, 'usdt');
  const open = (spin_type: string) => ask('POST', `${path}/spin`, { spin_type });
  // The third 'daily' goes beyond the two boxes of the day, and 'trade' finds none because linh
  // has earned no box by trading.
  const answers = await Promise.all([open('daily'), open('daily'), open('daily'), open('trade')]);
  expect(answers.map(({ status }) => status)).toEqual([200, 200, 422, 422]);
  expect(answers[0]?.body).toMatchObject({ gift_type: 'coin_gift', amount: '2', currency: 'usdt' });
  // The first box holds 2 USDT and the second is 'good_luck' with 0, so the wallet grows by 2.
  expect(sandbox.ledger.available(id, 'usdt').minus(before).toFixed()).toBe('2');

  const { body } = await ask('GET', `${path}/info`);
  expect(body).toMatchObject({ spins: [{ left: 0 }, { left: 0 }], gifts: [{ amount: '2' }] });
});

test('the first trade with somebody brings one more box, if it is large enough', async () => {
  const thandi = exchange.as('thandi'); // has traded with nobody yet
  const { offers } = (
    await thandi('GET', '/api/v1/offers?scope=public&offer_type=sell&coin_currency=usdt&country_code=za&per_page=200')
  ).body;
  // A trade of 15 USDT clears the campaign's least volume of 10, so only offers that accept so
  // small an amount can be used.
  const fitting = offers.filter((one: Record<string, string>) => Number(one.min_amount) <= 15);
  const sellers = [...new Set<string>(fitting.map((one: Record<string, string>) => one.username))];
  const buy = async (coin_amount: string, seller = sellers[0]) => {
    const offer = fitting.find((one: Record<string, string>) => one.username === seller);
    const trade = { offer_id: offer.id, coin_amount, payment_details: {} };
    const { ref } = (await thandi('POST', '/api/v1/trades', trade)).body;
    await exchange.operate('release-trade', { ref });
    return (await thandi('GET', `${path}/info`)).body.spins[1].left;
  };
  expect(await buy('15')).toBe(1);
  expect(await buy('15')).toBe(1); // friends could send the same coins to and fro
  expect(await buy('15', sellers[1])).toBe(2);
});
