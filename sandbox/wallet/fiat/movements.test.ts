/*
 * Runs 90 random deposits and withdrawals for three people through the API, then works out from
 * the final statuses what each wallet should hold and compares that with the ledger. The check
 * runs twice: once with payments still on their way, and again after the clock has moved far
 * ahead.
 */
import Big from 'big.js';
import { makeRandom } from '../../core/random';
import { useExchange } from '../../testing';

const exchange = useExchange();

/**
 * Currency, ledger token and the number of decimals that amounts are rounded to.
 */
const people = { linh: ['vnd', 'vndk', 0], arjun: ['inr', 'inrk', 2], chidi: ['ngn', 'ngnk', 2] } as const;

test('whatever happens to many payments, every wallet is right to the last digit', async () => {
  const { sandbox, as, operate } = exchange;
  const { ledger, users, clock } = sandbox;
  // A fixed seed repeats the same run each time, so a failure can be reproduced.
  const random = makeRandom(7);
  const names = Object.keys(people) as (keyof typeof people)[];
  const account = (name: keyof typeof people) => ledger.account(users.named(name).id, people[name][1]);
  const start = Object.fromEntries(names.map(name => [name, account(name)]));
  const deposits: [name: keyof typeof people, id: number][] = [];
  const withdrawals: typeof deposits = [];

  for (let turn = 0; turn < 90; turn++) {
    const name = random.pick(names);
    const [currency, , decimals] = people[name];
    const base = { vnd: 400_000, inr: 2_000, ngn: 20_000 }[currency];
    // Between one and two times the base: a draw of 0.37 turns 400000 dong into 548000.
    const fiat_amount = new Big(base)
      .times(1 + random.next())
      .round(decimals)
      .toFixed();
    const ask = as(name);
    if (random.next() < 0.5) {
      if (random.next() < 0.2) await operate('next-transfer', { transfer: random.pick(['lost', 'too little']) });
      const { body } = await ask('POST', '/api/v1/fiat_deposits', { currency, fiat_amount });
      deposits.push([name, body.id]);
      clock.advance(2100);
      const path = `/api/v1/fiat_deposits/${body.id}`;
      await ask('POST', `${path}/${random.pick(['confirm_money_sent', 'confirm_money_sent', 'cancel'])}`);
    } else {
      const list = `/api/v1/fiat_withdrawal_details?currency=${currency}&withdrawalType=bank_transfer`;
      const [to] = (await ask('GET', list)).body.fiat_withdrawal_details;
      const asked = { currency, fiat_amount, withdrawal_type: 'bank_transfer', fiat_withdrawal_detail_id: to?.id };
      const { status, body } = await ask('POST', '/api/v1/fiat_withdrawals', asked);
      // A refused withdrawal, for instance for lack of money, has no id to follow. It also skips
      // the clock's advance at the end of the turn.
      if (status !== 200) continue;
      withdrawals.push([name, body.id]);
      if (random.next() < 0.3) await ask('POST', `/api/v1/fiat_withdrawals/${body.id}/cancel`);
    }
    clock.advance(random.between(0, 8000));
  }

  // Starts from the balances before the first turn and applies every payment by its present
  // status, so it can be called at any moment.
  const check = async () => {
    const expected = Object.fromEntries(
      names.map(name => [
        name,
        { balance: new Big(start[name]?.balance ?? 0), frozen: new Big(start[name]?.frozen ?? 0) },
      ]),
    );
    const ended = new Set<string>();
    for (const [name, id] of deposits) {
      const { status, fiat_amount } = (await as(name)('GET', `/api/v1/fiat_deposits/${id}`)).body;
      ended.add(status);
      // A flat fee per deposit, in the person's currency: 2500 processed for arjun adds 2490.
      const fee = { linh: 0, arjun: 10, chidi: 25 }[name];
      const own = expected[name];
      if (own && status === 'processed') own.balance = own.balance.plus(fiat_amount).minus(fee);
    }
    for (const [name, id] of withdrawals) {
      const { status, fiat_amount } = (await as(name)('GET', `/api/v1/fiat_withdrawals/${id}`)).body;
      ended.add(status);
      const own = expected[name];
      if (own && status === 'delivered') own.balance = own.balance.minus(fiat_amount);
      // A withdrawal on its way only raises the frozen sum. The balance drops once it is
      // delivered.
      if (own && ['processing', 'pending'].includes(status)) own.frozen = own.frozen.plus(fiat_amount);
    }
    for (const name of names)
      expect([name, account(name)]).toEqual([
        name,
        { balance: expected[name]?.balance.toFixed(), frozen: expected[name]?.frozen.toFixed() },
      ]);
    return ended;
  };
  await check();
  clock.advance(700_000);
  const ended = await check();
  // Makes sure that the run reached each of these endings; otherwise the sums could agree without
  // having tested them. Another seed or number of turns may miss one.
  for (const status of ['processed', 'refunded', 'cancelled', 'delivered', 'error']) expect(ended).toContain(status);
});
