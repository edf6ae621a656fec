/*
 * Compares the engines with a second calculation on random example markets. Helpers price a pool
 * and a book, `hop` divides an amount between the two, and `through`, `best` and `spread` make
 * whole ways of hops and choose among them. Each test draws a question, works out the expected
 * amount and compares it with the quote, then asks what that amount costs and holds the answer
 * against the same reference. Plans of engine 4 are also filled hop by hop.
 */
import { EventPool } from '@/core/market';
import { makeRandom } from '../../../../../sandbox/core/random';
import { calculateDestinationDataAmm, calculateSourceDataAmm, type SwapRouteInfo } from '.';
import { openExampleMarket } from './example';

/*
 * The slow and simple reference: ordinary numbers, and every way tried. A hop is divided at the price down to which its
 * pool and its order book together take the amount; that price is found by halving.
 */

const BOOK_FEE = 0.0025;

/**
 * Finds the pool whichever of its coins is paid: `x` is what it holds of the coin paid, `y` of the
 * coin bought. A price of 4 with a liquidity of 100 gives 50 of token0 and 200 of token1. Without
 * a pool both are 0, which the callers take as a pool that brings nothing.
 */
function poolBetween(from: string, to: string) {
  const pools = Object.values(EventPool.ammPools.getState().states);
  const pool = pools.find(({ token0, token1 }) => [token0, token1].sort().join() === [from, to].sort().join());
  if (!pool) return { x: 0, y: 0, traded: 1 };
  const [root, depth] = [Math.sqrt(Number(pool.price)), Number(pool.liquidity)];
  const [x, y] = from === pool.token0 ? [depth / root, depth * root] : [depth * root, depth / root];
  return { x, y, traded: 1 - Number(pool.fee) };
}

const fromPool = (from: string, to: string, paid: number) => {
  const { x, y, traded } = poolBetween(from, to);
  // The product of both holdings stays the same, apart from the fee. The check for 0 comes first
  // because paying 0 into no pool would be 0 / 0.
  return x && (y * paid * traded) / (x + paid * traded);
};

/**
 * The fee is taken from what is paid, so it lowers the rate and raises the cost. A level of 10 at
 * price 2 has a rate of 0.49875 and costs about 20.05, and the two multiplied give the 10 again.
 */
const levelsOf = (from: string, to: string) =>
  (EventPool.orderBooks.getState().states[`${to}_${from}`]?.priceLevels ?? []).map(level => ({
    rate: (1 - BOOK_FEE) / Number(level.price),
    cost: (Number(level.amount) * Number(level.price)) / (1 - BOOK_FEE),
  }));

function fromBook(from: string, to: string, paid: number) {
  let left = paid;
  // Levels are used in the order of the book. What is left after the last one brings nothing and
  // is not reported, so callers must know that the book can take the amount.
  return levelsOf(from, to).reduce((sum, { rate, cost }) => {
    const part = Math.min(left, cost);
    left -= part;
    return sum + part * rate;
  }, 0);
}

/** What one hop brings; 0 when it does not take all. */
function hop(from: string, to: string, amount: number) {
  const { x, y, traded } = poolBetween(from, to);
  // What can be paid until the next bit brings no more than `rate`. With 50 against 200 and no
  // fee, a rate of 1 is reached at √(50 × 200) = 100 in the pool, so 50 is paid. A pool that is
  // already below the rate takes 0.
  const inPool = (rate: number) => Math.max(0, Math.sqrt((x * y * traded) / rate) - x) / traded;
  const inBook = (rate: number) =>
    levelsOf(from, to).reduce((sum, level) => sum + (level.rate > rate ? level.cost : 0), 0);
  // Powers of ten, since rates between coins differ by many magnitudes. Sixty halvings leave
  // hardly anything of this range.
  let [low, high] = [-30, 30];
  // Even at next to no price the amount does not fit, as when there is only a book and it is too
  // small.
  if (inPool(10 ** low) + inBook(10 ** low) < amount) return 0;
  for (let times = 0; times < 60; times += 1) {
    const middle = (low + high) / 2;
    // Too little is taken at this rate, so the rate has to fall.
    if (inPool(10 ** middle) + inBook(10 ** middle) < amount) high = middle;
    else low = middle;
  }
  // At `high` a little less than the amount may fit, because a level comes in whole or not at all.
  // The rest goes to the book, which takes that last level in part.
  const paid = inPool(10 ** high);
  return fromPool(from, to, paid) + fromBook(from, to, amount - paid);
}

type Way = (amount: number) => number;
const through =
  (from: string, bridge: string, to: string): Way =>
  amount => {
    const bridged = hop(from, bridge, amount);
    // A first hop that brings 0 ends the way.
    return bridged && hop(bridge, to, bridged);
  };

/**
 * The 0 also answers for a pair without any way.
 */
const best = (ways: Way[], amount: number) => Math.max(0, ...ways.map(way => way(amount)));

/** Each twentieth of the amount goes where it brings most. */
function spread(ways: Way[], amount: number) {
  const taken = ways.map(() => 0);
  for (let portion = 0; portion < 20; portion += 1) {
    // The gain is the difference between two totals, since earlier portions have already moved the
    // price. A way that cannot take one more portion falls to 0 as a whole, so its gain is
    // negative.
    const gains = ways.map((way, at) => way((taken[at] ?? 0) + amount / 20) - way(taken[at] ?? 0));
    const at = gains.indexOf(Math.max(...gains));
    taken[at] = (taken[at] ?? 0) + amount / 20;
  }
  return ways.reduce((sum, way, at) => sum + way(taken[at] ?? 0), 0);
}

/** Every way through the pools alone. */
const poolWays = (from: string, to: string): Way[] =>
  (EventPool.swapRoutes.getState().routes?.[`${from}_${to}`] ?? []).map(route => amount => {
    let coin = from;
    return route.reduce((paid, { pool_id, zero_for_one }) => {
      const { token0 = '', token1 = '' } = EventPool.ammPools.getState().states[pool_id] ?? {};
      // The coin that comes out of this pool is the one paid into the next.
      const next = zero_for_one ? token1 : token0;
      const brought = fromPool(coin, next, paid);
      coin = next;
      return brought;
    }, amount);
  });

/** The levels that are no worse than the pools first, then the best way through the pools. */
function cheapLevelsFirst(from: string, to: string, amount: number) {
  const ways = poolWays(from, to);
  // So small an amount hardly moves a pool, so this is the rate before any trade, with the pool's
  // fees taken off.
  const poolRate = best(ways, 1e-8) / 1e-8;
  // Dividing undoes the book fee: a level counts with its bare price, 0.5 and not 0.49875, against
  // a pool rate after fees.
  const cheap = levelsOf(from, to).filter(({ rate }) => rate / (1 - BOOK_FEE) >= poolRate);
  const inBook = Math.min(
    amount,
    cheap.reduce((sum, { cost }) => sum + cost, 0),
  );
  const rest = amount - inBook;
  // When the pools cannot take the rest, the part from the book is dropped too.
  return rest && !best(ways, rest) ? 0 : fromBook(from, to, inBook) + best(ways, rest);
}

/**
 * One generator with a fixed seed serves all tests in turn, so one more draw in a test changes the
 * markets of those after it.
 */
const random = makeRandom(11);
const open = () => openExampleMarket(random.next, { coins: 7, pools: 12, books: 14, levels: 8, hops: 3 });
/**
 * A relative difference, so `b` must not be 0; the tests leave questions without an answer before
 * they get here.
 */
const expectClose = (a: unknown, b: number, part = 1e-9) => expect(Math.abs(Number(a) / b - 1)).toBeLessThan(part);

/** A market, a pair of it, and an amount of the source coin worth 10 to 300,000 dollars. */
function anyQuestion(version: string) {
  const { coins, usd } = open();
  const sourceCoin = random.pick(coins);
  const destinationCoin = random.pick(coins.filter(coin => coin !== sourceCoin));
  const bridges = coins.filter(coin => coin !== sourceCoin && coin !== destinationCoin);
  // The exponent is drawn, from 1 to 5.5, so small amounts turn up as often as large ones.
  const amount = (10 ** (1 + random.next() * 4.5) / (usd[sourceCoin] ?? 1)).toFixed(8);
  const testingFeatures = { amm_swapper_version_fe: version };
  const orderBooksMap = EventPool.orderBooks.getState().states;
  return { pair: { sourceCoin, destinationCoin }, bridges, amount, testingFeatures, orderBooksMap };
}

/** What an order brings that is filled as the quote says: each hop with all that the last one brought. */
function fill({ source_amount, hops }: NonNullable<SwapRouteInfo['routes']>[number]) {
  return hops.reduce((amount, { source_coin: from, destination_coin: to, pool, order_book: book }) => {
    const [inPool, inBook] = [Number(pool?.source_amount ?? 0), Number(book?.source_amount ?? 0)];
    // A plan has to spend on each hop what the hop before brought, no more and no less.
    expectClose(inPool + inBook, amount);
    return fromPool(from, to, inPool) + fromBook(from, to, inBook);
  }, Number(source_amount));
}

const broughtBy = ({ swapRouteInfo }: { swapRouteInfo?: SwapRouteInfo }) =>
  (swapRouteInfo?.routes ?? []).reduce((sum, route) => sum + fill(route), 0);

const directly =
  (from: string, to: string): Way =>
  paid =>
    hop(from, to, paid);

test('engine 4.2 sends an amount the better way, as simple arithmetic does', () => {
  let found = 0;
  for (let times = 0; times < 200; times += 1) {
    const { pair, amount, ...params } = anyQuestion('4.2');
    const [from, to] = [pair.sourceCoin, pair.destinationCoin];
    // From usdt the bridge would be the source coin itself. Towards usdt no exception is needed:
    // the second hop finds neither pool nor book and brings 0.
    const ways = [directly(from, to), ...(from === 'usdt' ? [] : [through(from, 'usdt', to)])];
    const expected = best(ways, Number(amount));
    const quote = calculateDestinationDataAmm({ ...pair, ...params, sourceAmount: amount });
    if (!expected) {
      expect(quote).toMatchObject({ destinationAmountAmm: 0, swapRate: 0 });
      continue;
    }
    found += 1;
    expectClose(quote.rawDestinationAmountAmm, expected);
    const cost = calculateSourceDataAmm({ ...pair, ...params, destinationAmount: quote.rawDestinationAmountAmm });
    // Buying back the same amount must not cost more than was paid at first, and paying that cost
    // must bring the amount again.
    expect(Number(cost.rawSourceAmountAmm)).toBeLessThan(Number(amount) * (1 + 1e-9));
    expectClose(best(ways, Number(cost.rawSourceAmountAmm)), expected);
  }
  // Keeps the test from passing on markets where hardly any question has an answer.
  expect(found).toBeGreaterThan(100);
});

test('engine 4 spreads an amount over all ways, and brings what its plan does', () => {
  for (let times = 0; times < 25; times += 1) {
    const { pair, bridges, amount, ...params } = anyQuestion('4');
    const [from, to] = [pair.sourceCoin, pair.destinationCoin];
    const ways = [directly(from, to), ...bridges.map(bridge => through(from, bridge, to))];
    const quote = calculateDestinationDataAmm({ ...pair, ...params, sourceAmount: amount });
    const destination = Number(quote.rawDestinationAmountAmm);
    // Only a lower bound: twentieths are coarse, and the engine may divide better. That it does
    // not promise too much is checked by filling its plan.
    expect(destination).toBeGreaterThanOrEqual(spread(ways, Number(amount)) * (1 - 1e-9));
    if (!destination) continue;
    expectClose(destination, broughtBy(quote));
    const cost = calculateSourceDataAmm({ ...pair, ...params, destinationAmount: destination });
    // The way back may cost up to 3 % more here, but its plan has to bring the same amount.
    expect(Number(cost.rawSourceAmountAmm)).toBeLessThan(Number(amount) * 1.03);
    expectClose(destination, broughtBy(cost));
  }
});

// No engine is listed under 'none', so the one for pools alone answers, and the books it is given
// must make no difference.
test.each(['3', 'none'])(
  'engine %s takes the best way through the pools, after the cheaper levels if it knows books',
  version => {
    for (let times = 0; times < 200; times += 1) {
      const { pair, amount, orderBooksMap, testingFeatures } = anyQuestion(version);
      const [from, to] = [pair.sourceCoin, pair.destinationCoin];
      const key = `${to}_${from}`;
      const own = orderBooksMap[key];
      const params = { ...pair, testingFeatures, feeIncluded: true, orderBooksMap: own ? { [key]: own } : {} };
      const ways = poolWays(from, to);
      const bring =
        version === '3' ? (paid: number) => cheapLevelsFirst(from, to, paid) : (paid: number) => best(ways, paid);
      const expected = bring(Number(amount));
      const quote = calculateDestinationDataAmm({ ...params, sourceAmount: amount });
      if (!expected) {
        // Null here, where engine 4.2 answers 0.
        expect(quote.destinationAmountAmm).toBeNull();
        continue;
      }
      expectClose(quote.rawDestinationAmountAmm, expected);
      const cost = calculateSourceDataAmm({ ...params, destinationAmount: quote.rawDestinationAmountAmm });
      expectClose(bring(Number(cost.rawSourceAmountAmm)), expected);
    }
  },
);
