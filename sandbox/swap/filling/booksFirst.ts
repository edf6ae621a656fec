/*
 * Fills a swap from the order books while their rate is at least that of the pools, and returns
 * what is left over. Direct offers and those joined over a middle coin go into one list, best rate
 * first. The fee comes off the paid amount before the walk, so two books in a row cost it once.
 */
import type Big from 'big.js';
import { bookCoins, bookLevels } from '../../market/levels';
import type { Market } from '../../market/market';
import { Exact } from '../coins';
import { afterBookFee } from './books';
import type { Filled } from './filled';

interface Offer {
  takes: Big;
  gives: Big;
}

/**
 * A level of 10 coins at a price of 2 takes 20 and gives 10.
 */
const offersIn = (market: Market, source: string, destination: string): Offer[] =>
  bookLevels(market, `${destination}_${source}`).map(({ price, amount }) => ({
    takes: new Exact(amount).times(price),
    gives: new Exact(amount),
  }));

const partOf = ({ takes, gives }: Offer, part: Big): Offer => ({ takes: takes.times(part), gives: gives.times(part) });

/** Two books as one: what is got in the first is paid in the second, offer by offer. */
function joined([first, ...firsts]: Offer[], [second, ...seconds]: Offer[]): Offer[] {
  if (!first || !second) return [];
  // If the first gives 10 and the second takes 25, this is 2.5: the first is used whole with 0.4
  // of the second, and 15 stay for the next offer.
  const part = second.takes.div(first.gives);
  if (part.gt(1)) {
    const used = partOf(second, new Exact(1).div(part));
    const left = { takes: second.takes.minus(used.takes), gives: second.gives.minus(used.gives) };
    return [{ takes: first.takes, gives: used.gives }, ...joined(firsts, [left, ...seconds])];
  }
  const used = partOf(first, part);
  const left = { takes: first.takes.minus(used.takes), gives: first.gives.minus(used.gives) };
  // At a part of exactly 1 nothing is left of the first. Kept in the list, it would make the next
  // round divide by zero.
  const rest = left.gives.gt(0) ? [left, ...firsts] : firsts;
  return [{ takes: used.takes, gives: second.gives }, ...joined(rest, seconds)];
}

const rateOf = ({ takes, gives }: Offer) => gives.div(takes);

/**
 * Takes what the order books sell at least as cheap as the pools do, with one fee for all of them, and leaves the rest to
 * the pools.
 */
export function fillBooksFirst(market: Market, source: string, destination: string, paid: Big, poolRate: Big) {
  const over = ['usdt', ...bookCoins].filter(coin => coin !== source && coin !== destination);
  const offers = [
    ...offersIn(market, source, destination),
    ...over.flatMap(coin => joined(offersIn(market, source, coin), offersIn(market, coin, destination))),
  ]
    .filter(offer => rateOf(offer).gte(poolRate))
    .sort((one, other) => rateOf(other).cmp(rateOf(one)));

  let left = paid.times(afterBookFee);
  let got = new Exact(0);
  for (const offer of offers) {
    const part = left.lt(offer.takes) ? left : offer.takes;
    got = got.plus(part.times(rateOf(offer)));
    left = left.minus(part);
  }
  // Puts the fee back on what wasn't used. With a fee of 1%, 100 paid leave 99; if the offers take
  // 49.5, the rest is 50 and the fee 0.5.
  const rest = left.div(afterBookFee);
  const fee = paid.minus(rest).times(new Exact(1).minus(afterBookFee));
  const filled: Filled = { got, gross: got.div(afterBookFee), fees: [{ amount: fee, token: source }] };
  return { filled, rest };
}
