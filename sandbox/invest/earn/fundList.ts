/*
 * Sets up three funds with a made-up past and lets them grow on the sandbox clock. Growth raises
 * the price of a share and leaves the number of shares alone, while a record of the fund's whole
 * value is added each minute. Requests look up a fund by id here and turn it into the form the API
 * returns, with the value of the reader's own part.
 */
import { coinAmountParts, joinAmount } from '@/core/amounts/amountText';
import type { EarnFund, EarnRebalanceRecord } from '@/features/invest/earn/records';
import { said } from '../../core/languages';
import { missing } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { Exact } from '../../swap/coins';
import { allShares, type Fund, grow, heldIn, valueFor } from './fund';

/**
 * The last number is how many shares other people hold. As a share starts at a price of 1, it is
 * also their first amount in coins.
 */
const first = [
  { id: 1, name: said('Steady USDT', 'USDT ổn định'), coin: 'usdt', others: 12_400 },
  { id: 2, name: said('Bitcoin for years', 'Bitcoin dài hạn'), coin: 'btc', others: 3.25 },
  { id: 3, name: said('Ether, small circle', 'Ether nhóm nhỏ'), coin: 'eth', others: 40, isFull: true },
];

const GROWS_EVERY = 10_000;
/**
 * Together with the step above this gives 60000 / 10000 = 6 steps of growth between two records.
 */
const REBALANCED_EVERY = 60_000;
const RECORDS_BEFORE = 23;

/** The funds, which earn all the time and are brought back into balance every minute. */
export const fundList = service(({ clock }) => {
  const all: Fund[] = first.map(({ others, ...fund }) => ({
    ...fund,
    sharePrice: new Exact(1),
    otherShares: new Exact(others),
    shares: new Map(),
  }));
  // Each fund gets its list here, before the first rebalance, and the cast below depends on that.
  const records = new Map<Fund, EarnRebalanceRecord[]>(all.map(fund => [fund, []]));
  const rebalance = (fund: Fund, secondsAgo = 0) => {
    const known = records.get(fund) as EarnRebalanceRecord[];
    // The newest goes to the front, and its id is taken from the length before that, so the oldest
    // record keeps id 1.
    known.unshift({
      id: known.length + 1,
      created_at_timestamp: clock.seconds() - secondsAgo,
      tvl: heldIn(fund).toFixed(),
    });
  };
  // Plays the past from 23 minutes ago up to one minute ago. The clock stands still meanwhile, so
  // the age is passed along. Each record is written before its six steps of growth, and the funds
  // open with a share price of 1.0001^138, about 1.0139.
  for (const fund of all)
    for (let minutes = RECORDS_BEFORE; minutes > 0; minutes -= 1) {
      rebalance(fund, minutes * 60);
      for (let step = 0; step < REBALANCED_EVERY / GROWS_EVERY; step += 1) grow(fund);
    }
  clock.every(GROWS_EVERY, () => all.forEach(grow));
  clock.every(REBALANCED_EVERY, () => {
    for (const fund of all) rebalance(fund);
  });

  return {
    all,
    // Ids arrive as text from a path or as a number from a body, so both sides are compared as
    // text.
    named(id: unknown) {
      const found = all.find(fund => String(fund.id) === String(id));
      if (!found) missing("We couldn't find this fund.", 'Không tìm thấy quỹ này.');
      return found;
    },
    /** Newest first. */
    rebalances: (fund: Fund) => records.get(fund) ?? [],
    // Without a reader the own value is '0'. Shares and their value are separate figures, which
    // drift apart as the price rises.
    read: (fund: Fund, reader?: SandboxUser): EarnFund => ({
      id: fund.id,
      name: fund.name,
      coin_currency: fund.coin,
      is_full: fund.isFull ?? false,
      current_user_asset_value: reader ? valueFor(fund, reader).toFixed() : '0',
      asset_under_management: joinAmount(coinAmountParts(heldIn(fund).toFixed(), fund.coin), 'unit'),
      tokens_issued: joinAmount(coinAmountParts(allShares(fund).toFixed(), fund.coin)),
      management_fee_per_day: '0.01%',
      performance_fee: '10%',
    }),
  };
});
