/*
 * Drives the mining routes with the sandbox's own clock and operator actions, so that no test
 * really waits. Balances and counts are compared with what they were before, not with fixed
 * totals.
 */
import { useExchange } from '../../testing';

const exchange = useExchange();
const PATH = '/api/v1/mining_kovras';
const balance = () =>
  exchange.sandbox.ledger.account(exchange.sandbox.users.named('thandi').id, 'kovra').balance.toString();

test('each press brings 0.4 KOVRA, two minutes apart, and a code when it is asked for', async () => {
  const ask = exchange.as('thandi');
  const before = Number(balance());
  const mine = (body = {}) => ask('POST', `${PATH}/mine`, body);
  // The handler awaits nothing between checking the countdown and setting it, so even of two
  // presses sent together only the first is paid.
  const both = await Promise.all([mine(), mine()]);
  expect(both.map(({ status }) => status)).toEqual([200, 422]);
  expect(Number(balance()) - before).toBeCloseTo(0.4);

  // One second more than the 120 between presses.
  exchange.sandbox.clock.advance(121_000);
  await exchange.operate('mine-with-code', { username: 'thandi' });
  expect((await mine()).body.error_code).toBe('otp_required');
  const code = exchange.sandbox.operator.letters()[0]?.code;
  // The wrong code is refused but leaves the sent one usable for the next line.
  expect((await mine({ otp: '000000' })).status).toBe(422);
  expect((await mine({ otp: code })).status).toBe(200);
  // Two paid presses make 0.8; the refused ones add nothing.
  expect(Number(balance()) - before).toBeCloseTo(0.8);
});

test('friends who are reminded verify one after the other; nobody is reminded all the time', async () => {
  const ask = exchange.as('linh');
  const verified = async () => {
    const { mining_kovras, meta } = (await ask('GET', `${PATH}/downliners?tier=1&per_page=50`)).body;
    // All 23 fit on one page of 50, so the filter below sees every friend.
    expect(meta.total_items).toBe(23);
    return mining_kovras.filter(({ kyc_level }: { kyc_level: number }) => kyc_level === 2).length;
  };
  const before = await verified();
  const waiting = async () =>
    Number((await ask('GET', '/api/v1/my_frozen_balances?currency=kovra')).body.giveAwayOperations.amount);
  const locked = await waiting();
  const remind = async () => (await ask('POST', `${PATH}/remind_downliners_kyc`)).status;
  expect([await remind(), await remind()]).toEqual([200, 422]);
  // The slowest answer comes after 30 seconds, so by now all who were asked and are willing have
  // verified.
  exchange.sandbox.clock.advance(31_000);
  expect(await verified()).toBeGreaterThan(before);
  expect(await waiting()).toBe(locked - ((await verified()) - before) * 25); // their reward is free now
  // Together 62 seconds, which is past the minute between two reminders.
  exchange.sandbox.clock.advance(31_000);
  expect(await remind()).toBe(200);
});

test('a friend who verifies by themselves frees the reward, once', async () => {
  const { ledger, users } = exchange.sandbox;
  const owned = () => Number(ledger.account(users.named('chidi').id, 'kovra').balance);
  const before = owned();
  // Falling back to level 1 and rising again pays nothing more, because `downline` remembers whose
  // reward was paid.
  for (const level of ['2', '1', '2']) await exchange.operate('user-level', { username: 'bola', level });
  expect(owned()).toBe(before + 25);
});
