/*
 * Checks over HTTP that a voucher pays once, to its owner only, and that those which can't be
 * redeemed leave the wallet alone. Requests are sent together on purpose, so that a second one
 * could slip in if checking and marking were ever separated.
 */
import { useExchange } from '../testing';

const exchange = useExchange();
const path = '/api/v1/user/user_vouchers';

const usdt = (username: string) =>
  exchange.sandbox.ledger.available(exchange.sandbox.users.named(username).id, 'usdt').toNumber();

test('a code brings one voucher to each user, and the voucher one gift', async () => {
  const ask = exchange.as('bola');
  const add = () => ask('POST', path, { code: 'WELCOME10' });
  const answers = await Promise.all([add(), add(), ask('POST', path, { code: 'welcome' })]);
  expect(answers.map(({ status }) => status)).toEqual([200, 422, 422]);

  const before = usdt('bola');
  const { id } = answers[0]?.body.user_voucher ?? {};
  const redeem = (username = 'bola') => exchange.as(username)('POST', `${path}/${id}/redeem`, {});
  // Somebody else's voucher answers like one that doesn't exist.
  expect((await redeem('linh')).status).toBe(404);
  expect((await Promise.all([redeem(), redeem()])).map(({ status }) => status)).toEqual([200, 422]);
  expect(usdt('bola') - before).toBe(10);
});

test('what is for swaps, over or not begun brings nothing by itself', async () => {
  const ask = exchange.as('linh');
  const before = usdt('linh');
  // In this order: one for swaps, one that begins in a minute, one already used, and one that
  // ended a day ago.
  const statuses = await Promise.all(
    [1, 4, 5, 6].map(async id => (await ask('POST', `${path}/${id}/redeem`, {})).status),
  );
  expect(statuses).toEqual([422, 422, 422, 422]);
  expect(usdt('linh')).toBe(before);
});
