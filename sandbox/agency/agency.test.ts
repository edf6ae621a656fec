/*
 * Checks what agents earn through the HTTP routes and, where money moves, against the ledger too.
 * Past trades have random amounts, so answers are compared with each other or with a reading taken
 * beforehand. The month-end test opens an exchange of its own, because it depends on the hour at
 * which that one starts.
 */
import Big from 'big.js';
import type {
  AgencyOverview,
  IncomeEntry,
  IncomePage,
  IncomeRecord,
  TodayAchievements,
} from '@/features/agency/page/records';
import { openTestExchange, useExchange } from '../testing';

const exchange = useExchange();
/**
 * Asks as chidi unless told otherwise and hands back the body alone, so a refusal shows up as a
 * body that doesn't match.
 */
const ask = async <Answer>(path: string, username = 'chidi') =>
  (await exchange.as(username)('GET', `/api/v1/my_offers/${path}`)).body as Answer;
const sum = (entries: IncomeEntry[]) =>
  entries.reduce((all, { earned_amount }) => all.plus(earned_amount), new Big(0)).toFixed();

test("an agent's days, weeks and months hold the same income, and so does what they earned lately", async () => {
  const pages = await Promise.all(
    [1, 2, 3, 4].map(page => ask<IncomePage>(`income?period=day&page=${page}&per_page=7`)),
  );
  const days = pages.flatMap(({ incomes }) => incomes);
  // The past holds 23 days with income: three pages of 7 and a last one of 2.
  expect(pages.map(({ incomes }) => incomes.length)).toEqual([7, 7, 7, 2]);
  expect(pages[0]?.meta.total_pages).toBe(4);
  // Days come newest first, so each ends where the one listed before it begins. A day without
  // income would leave a gap here.
  for (const [at, day] of days.entries()) if (at > 0) expect(day.to_timestamp).toBe(days[at - 1]?.from_timestamp);

  for (const period of ['week', 'month']) {
    const { incomes } = await ask<IncomePage>(`income?period=${period}`);
    expect(sum(incomes)).toBe(sum(days));
  }
  expect(await ask('earning_summary?coin_currency=ngnk')).toEqual({
    ...{ earned_amount: sum(days), days: 23, fiat_currency: 'NGN' },
  });
});

test('a trade that is released now counts today, with what it changed in the wallets', async () => {
  const { ledger, users } = exchange.sandbox;
  const chidi = users.named('chidi');
  const before = await ask<TodayAchievements>('today_achievements');
  const had = ledger.account(chidi.id, 'ngnk').balance;

  const [offer] = await ask<{ id: number; min_amount: string }[]>('fiat_summary?coin_currency=ngnk&offer_type=sell');
  const { ref } = await exchange.operate('take-offer', { id: String(offer?.id), username: 'adaeze' });
  expect(await ask('today_achievements')).toEqual(before); // nothing is earned before the end
  await exchange.operate('release-trade', { ref });

  const after = await ask<TodayAchievements>('today_achievements');
  const { fiat_amount } = (await exchange.as('chidi')('GET', `/api/v2/trades?ref=${ref}`)).body.trades[0].trade;
  // The balance was read before the offer was taken, so this is all the coin that the trade cost
  // chidi. If 10,300 is paid and 10,000 leaves the wallet, 300 is earned.
  const sold = new Big(had).minus(ledger.account(chidi.id, 'ngnk').balance);
  expect(new Big(after.earned_amount).minus(before.earned_amount).toFixed()).toBe(
    new Big(fiat_amount).minus(sold).toFixed(),
  );
  expect(after.supported_deposit_count).toBe(before.supported_deposit_count + 1);

  const { incomes } = await ask<IncomePage>('income?period=day');
  const details = await ask<IncomeRecord>(`income/${incomes[0]?.id}?period=day`);
  // The first entry is today's. The achievements hold the earned amount and the rank as well, so
  // only the fields of the record are compared.
  expect(after).toMatchObject(details);
});

test('whoever cancels less than others gets a bonus, which is in the wallet when the month is over', async () => {
  const { as, sandbox, close } = await openTestExchange('2026-03-31T22:50Z'); // ten minutes before April in Lagos
  const summary = async (): Promise<AgencyOverview> =>
    (await as('chidi')('GET', '/api/v1/my_offers/fiat_agency_summary')).body;
  const { this_month } = await summary();
  // Reasons that bring nothing are left out. The gift counts because the exchange opens in this
  // month, and the rate of 0 because it is below the country's average.
  expect(this_month.reasons_for_extra_bonus).toMatchObject([{ key: 'manual_add' }, { key: 'cancel_rate', rate: 0 }]);

  const balance = () => sandbox.ledger.account(sandbox.users.named('chidi').id, 'ngnk').balance;
  const before = balance();
  // Goes from 23:50 to 00:05 in Lagos, past the moment at which March is paid out.
  sandbox.clock.advance(15 * 60_000);
  expect(new Big(balance()).minus(before).toNumber()).toBe(this_month.total_extra_bonus);
  expect((await summary()).last_month).toEqual(this_month);
  await close();
});

test('whoever has no offers has earned nothing', async () => {
  expect(await ask('fiat_summary?coin_currency=ngnk&offer_type=sell', 'thandi')).toEqual([]);
  expect(await ask('income?period=day', 'thandi')).toMatchObject({ incomes: [] });
  expect(await ask('earning_summary?coin_currency=zark', 'thandi')).toMatchObject({ earned_amount: '0', days: 0 });
  expect(await ask('today_achievements', 'thandi')).not.toHaveProperty('rank');
});
