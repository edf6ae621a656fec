/*
 * Builds the swap history three sandbox users start with. Each entry in the lists is a short note
 * of a swap. keepPast counts its time back from the clock, gives it a way to work out what it
 * brings, and hands it to the order list with the part already exchanged. Entries with a limit are
 * priced by that limit, the rest by the market prices of their own time. The moment is read when
 * the lists are kept, so the history is always as old as its daysAgo says.
 */
import type { SwapOrder, SwapOrderStatus } from '@/features/swap/orders/records';
import { said } from '../../core/languages';
import { forPeople, type People } from '../../core/people';
import type { Sandbox, SandboxFeature } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { Exact, keptAs } from '../coins';
import type { Filled } from '../filling/filled';
import { orderList, type Worth } from './orderList';
import { worthAt } from './waitForPrice';

export interface Past {
  /**
   * May be a fraction: 0.2 puts the order 17280 seconds back, a little under five hours.
   */
  daysAgo: number;
  /** What was paid, and for what. */
  swap: [amount: string, source: string, destination: string];
  /**
   * Left out, it counts as filled.
   */
  status?: SwapOrderStatus;
  /**
   * Left out, it counts as the pool. It only sets is_amm_order and has no say in the price.
   */
  place?: 'pool' | 'book';
  /** At the user's own price. */
  limit?: string;
  followed?: true;
  source?: SwapOrder['source'];
}

/** Over three months, in every status, oldest first. */
const usual = (money: string, amount: string): Past[] => [
  { daysAgo: 88, swap: ['120', 'usdt', 'btc'] },
  { daysAgo: 81, swap: [amount, money, 'usdt'] },
  { daysAgo: 74, swap: ['0.02', 'eth', 'usdt'], place: 'book' },
  { daysAgo: 63, swap: ['75', 'usdt', 'eth'], followed: true },
  { daysAgo: 55, swap: ['0.0015', 'btc', 'usdt'], limit: '66500' },
  { daysAgo: 52, swap: ['40', 'usdt', 'xrp'], place: 'book', status: 'rejected' },
  { daysAgo: 44, swap: ['200', 'usdt', 'sol'], followed: true },
  { daysAgo: 38, swap: ['0.001', 'btc', 'eth'] },
  { daysAgo: 31, swap: ['60', 'usdt', 'bnb'], limit: '540', status: 'cancelled' },
  { daysAgo: 23, swap: ['1.2', 'sol', 'usdt'], place: 'book', followed: true },
  { daysAgo: 16, swap: ['90', 'usdt', money] },
  { daysAgo: 9, swap: ['0.004', 'btc', 'usdt'], limit: '78000', status: 'executing' },
  { daysAgo: 4, swap: ['150', 'usdt', 'eth'], limit: '2600', place: 'book', status: 'executing' },
  // Of today, each caught on its way.
  { daysAgo: 0.2, swap: ['80', 'usdt', 'btc'], status: 'verifying' },
  { daysAgo: 0.1, swap: ['35', 'usdt', 'sol'], limit: '120', place: 'book', status: 'stopping' },
  { daysAgo: 0.05, swap: ['300', 'usdt', 'btc'], place: 'book', status: 'partial_filled' },
  { daysAgo: 0.02, swap: ['25', 'usdt', 'xrp'], place: 'book', status: 'placing' },
  { daysAgo: 0.01, swap: ['20', 'usdt', 'btc'], status: 'pending' },
];

/** Pieces of a project: bought and still waiting to be sold. */
const pieces: Past[] = [
  ...(
    [
      [86, 150, '3.6'],
      [79, 200, '3.75'],
      [71, 120, '3.9', 'cancelled'],
      [66, 100, '3.9'],
      [58, 250, '4'],
      [49, 80, '3.85'],
      [41, 140, '4.05'],
      [33, 60, '3.5', 'cancelled'],
      [25, 130, '4.1'],
      [17, 110, '4.15'],
      [11, 90, '4.2'],
    ] as const
  ).map(([daysAgo, amount, limit, status]): Past => {
    // The list counts pieces, but an order is paid in usdt, so 200 pieces at 3.75 become a payment
    // of 750.
    const swap: Past['swap'] = [String(amount * Number(limit)), 'usdt', 'artuvotokenid1'];
    // Most rows have no status. The undefined passed on here still becomes 'filled', because a
    // destructuring default also applies to a key that is present but undefined.
    return { daysAgo, swap, limit, status, place: 'book' };
  }),
  { daysAgo: 6, swap: ['300', 'artuvotokenid1', 'usdt'], limit: '7', status: 'executing', place: 'book' },
];

/**
 * Both of arjun's lists run oldest first, but their days overlap: the piece of day 86 belongs
 * between the swaps of days 88 and 81. The sort merges them, since keepPast keeps the order it is
 * given.
 */
const people: People<Past[]> = {
  linh: usual('vnd', '3000000'),
  chidi: usual('ngn', '180000'),
  arjun: [...usual('inr', '10000'), ...pieces].sort((one, other) => other.daysAgo - one.daysAgo),
};

/**
 * In seconds, like the order timestamps.
 */
const DAY = 24 * 3600;
const FEE = 0.003;
/**
 * Statuses without an entry leave status_explanation undefined.
 */
const reasons: Partial<Record<SwapOrderStatus, string>> = {
  rejected: said('The price moved too far.', 'Giá đã thay đổi quá nhiều.'),
};

/** Orders from before the sandbox opened. What they did stands outside the wallets; what is left of them goes on. */
export const pastOrders: SandboxFeature = sandbox => forPeople(sandbox, people, keepPast(sandbox));

export function keepPast(sandbox: Sandbox) {
  const { clock } = sandbox;
  const market = marketPrices(sandbox);

  return (owner: SandboxUser, past: Past[]) =>
    past.map(({ daysAgo, swap, status = 'filled', place = 'pool', limit, followed, source = null }) => {
      const [source_amount, source_coin, destination_coin] = swap;
      // Rounded, because a fraction of a day need not come out in whole seconds.
      const placed = clock.seconds() - Math.round(daysAgo * DAY);
      // Order times are in seconds and the market is asked in milliseconds, hence the factor.
      const usdThen = (code: string) => market.usdAt(keptAs(code), placed * 1000);
      // Worth of a market order at the prices of its own time. The fee is noted in the source coin
      // but shows in the destination amount: of 120 usdt, 0.36 is the fee, and got is 99.7% of
      // gross.
      const atThatTime: Worth = (amount): Filled => {
        const gross = amount.times(usdThen(source_coin)).div(usdThen(destination_coin));
        const fee = amount.times(FEE);
        return { gross, got: gross.times(1 - FEE), fees: [{ amount: fee, token: source_coin }] };
      };
      // A filled market order was done 3 seconds after it was placed, and a limit order a day
      // after, so its daysAgo has to be above 1 to end in the past. Orders in other statuses have
      // 0 as their filling time.
      const facts: SwapOrder = {
        ref: '',
        status,
        order_type: limit ? 'limit' : 'market',
        ...{ source_amount, source_coin, destination_coin, limit_price: limit ?? null },
        filled_amount: '0',
        is_amm_order: place === 'pool',
        source,
        is_followed: !!followed,
        created_at_timestamp: placed,
        filled_at_timestamp: status === 'filled' ? placed + (limit ? DAY : 3) : 0,
        status_explanation: reasons[status],
        is_inactive: status === 'rejected' || status === 'cancelled',
      };
      // The share of the source amount already exchanged. The partly filled swap of 300 usdt has
      // 120 behind it. Statuses not named here, the cancelled and rejected ones too, count as
      // nothing exchanged.
      const parts = { filled: 1, partial_filled: 0.4 }[status as string] ?? 0;
      return orderList(sandbox).keep(
        owner,
        facts,
        limit ? worthAt(facts, limit) : atThatTime,
        new Exact(source_amount).times(parts),
      );
    });
}
