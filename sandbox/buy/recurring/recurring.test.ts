/*
 * Runs recurring buys through the API on a clock that the tests move by hand. Each test begins
 * with setUp, which leaves a single active schedule for the user linh, then passes hours and
 * compares records, wallet and scope. Operator actions stand in for what a user can't do, such as
 * running a buy early or unlocking an account.
 */
import type { RecurringBuySchedule, SchedulePlan } from '@/features/buy/recurring/records';
import { useExchange } from '../../testing';

const exchange = useExchange();
const PATH = '/api/v1/recurring_buy_schedules';
const HOUR = 60 * 60_000;

const plan: SchedulePlan = {
  ...{ source_coin: 'vnd', destination_coin: 'btc', repeat_source_amount: '1000000', repeat_frequency: 'daily' },
  ...{ hour: 9, time_zone: 'Asia/Ho_Chi_Minh' },
};
const ask = async (method: 'GET' | 'POST' | 'PUT', path = '', body?: object) =>
  exchange.as('linh')(method, `${PATH}${path}`, body);
/**
 * What can be spent now, as a number. Balances of coin are therefore compared with toBeCloseTo, as
 * fractions may not add up exactly.
 */
const own = (currency: string) => {
  const { ledger, users } = exchange.sandbox;
  return Number(ledger.available(users.named('linh').id, currency));
};
const pass = (hours: number) => exchange.sandbox.clock.advance(hours * HOUR);

/** Begins with nothing else that buys. */
async function setUp(facts: Partial<SchedulePlan> = {}): Promise<RecurringBuySchedule> {
  // These are the three schedules from pastBuys.ts. Left running, they would spend from the same
  // wallet and spoil the sums.
  for (const id of [1, 2, 3]) await ask('PUT', `/${id}/cancel`);
  return (await ask('POST', '', { ...plan, ...facts })).body;
}

test('three days bring three buys, each an order of its own, and the money for them leaves the wallet', async () => {
  const { id } = await setUp();
  // A plan names its money vnd, while the wallet holds it as vndk.
  const before = { vnd: own('vndk'), btc: own('btc') };
  // Three days contain 9:00 in Hanoi three times, so three buys of 1,000,000 are expected.
  pass(72);

  const { records } = (await ask('GET', `/${id}/records`)).body;
  const bought = records.reduce(
    (sum: number, one: { destination_amount: string }) => sum + Number(one.destination_amount),
    0,
  );
  expect(records).toHaveLength(3);
  expect(own('vndk')).toBe(before.vnd - 3_000_000);
  expect(own('btc')).toBeCloseTo(before.btc + bought, 8);
  const { body } = await ask('GET', `/${id}`);
  expect(body).toMatchObject({ total_source_amount: '3000000', scope: 'ongoing' });
  expect(Number(body.total_destination_amount)).toBeCloseTo(bought, 8);
  const order = await exchange.as('linh')('GET', `/api/v1/amm_orders/${records[0].amm_order_ref}`);
  expect(order.body).toMatchObject({ status: 'filled', source_amount: '1000000', destination_coin: 'btc' });
});

test('a date is bought for once, also when the buy was run by hand or its hour was moved later', async () => {
  const { id } = await setUp();
  // This uses up the date that was due, although its hour hasn't come.
  await exchange.operate('run-recurring-buy', { id });
  pass(1);
  // Moving the hour to 22 would bring that date round again if the book didn't remember it.
  await ask('PUT', `/${id}/edit`, { ...plan, id, hour: 22 });
  pass(24); // that date is over
  expect((await ask('GET', `/${id}/records`)).body.records).toHaveLength(1);
  pass(24);
  // The second record belongs to the next date.
  expect((await ask('GET', `/${id}/records`)).body.records).toHaveLength(2);
});

test('short of money it buys nothing, pauses and tells its user; resumed, it does not make up for what it missed', async () => {
  const { id } = await setUp({ repeat_source_amount: '10000000' });
  // Two buys come due. The first spends 10,000,000 and the second finds too little left, so the
  // total stays at one buy.
  pass(48);
  const { body } = await ask('GET', `/${id}`);
  expect(body).toMatchObject({ scope: 'paused', total_source_amount: '10000000', next_run_at_timestamp: null });
  expect(body.status_explanation).toContain("There wasn't enough VND");
  const { notices, users, ledger } = exchange.sandbox;
  expect(notices.of(users.named('linh').id)[0]).toMatchObject({ path: `/recurring-buy/schedule/${id}` });

  ledger.deposit(users.named('linh').id, 'vndk', 50_000_000, { type: 'deposit' });
  // There is money again, but a paused schedule has no timer, so these three days pass without a
  // buy.
  pass(72);
  expect((await ask('PUT', `/${id}/resume`)).body).toMatchObject({ scope: 'ongoing', status_explanation: null });
  pass(24);
  // One buy from before the pause and one after resuming. Making up for missed dates would give
  // more.
  expect((await ask('GET', `/${id}/records`)).body.records).toHaveLength(2);
});

test('while its owner is locked it buys nothing, and it goes on with the next date after that', async () => {
  const { id } = await setUp();
  const before = own('vndk');
  await exchange.as('linh')('POST', '/api/v1/users/ban');
  // Two dates go by while the account is locked. They are skipped, not saved up.
  pass(48);
  expect(own('vndk')).toBe(before);
  await exchange.operate('user-record', { username: 'linh', field: 'status', value: '"active"' });
  pass(24);
  // One record, for the date after unlocking, and none for the two that were skipped.
  expect((await ask('GET', `/${id}/records`)).body.records).toHaveLength(1);
  expect(own('vndk')).toBe(before - 1_000_000);
});

test('nobody sets up what cannot be kept for years', async () => {
  // Each row changes one thing in a plan that is otherwise accepted, so the refusal can come from
  // nothing else.
  const refused: [string, object][] = [
    ['the 31st, which short months lack', { repeat_frequency: 'monthly', day_of_month: 31 }],
    ['a week without a day', { repeat_frequency: 'weekly' }],
    ['half an hour', { hour: 9.5 }],
    ['a place without clocks', { time_zone: 'Mars/Olympus' }],
    ['less than the least', { repeat_source_amount: '10000' }],
    ['money for money', { destination_coin: 'ngn' }],
  ];
  const answers = await Promise.all(refused.map(([, facts]) => ask('POST', '', { ...plan, ...facts })));
  // Pairs each status with its description, so that a failure shows which case was let through.
  expect(answers.map(({ status }, index) => [refused[index]?.[0], status])).toEqual(
    refused.map(([what]) => [what, 422]),
  );
});

test('others cannot see it, and what has ended stays so', async () => {
  const { id } = await setUp();
  // Somebody else's schedule answers as if it didn't exist, so its id gives nothing away.
  expect((await exchange.as('thandi')('GET', `${PATH}/${id}`)).status).toBe(404);
  expect((await ask('PUT', `/${id}/pause`)).body.scope).toBe('paused');
  // Pausing twice is refused, as there is no due buy left to stop.
  expect((await ask('PUT', `/${id}/pause`)).status).toBe(422);
  expect((await ask('PUT', `/${id}/cancel`)).body.scope).toBe('cancelled');
  expect((await ask('PUT', `/${id}/resume`)).status).toBe(422);
  // Two days pass to show that cancelling also took away the timer.
  pass(48);
  expect((await ask('GET', `/${id}/records`)).body.records).toEqual([]);
});
