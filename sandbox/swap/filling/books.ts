import type Big from 'big.js';
import { bookFee, type Level, ladderSides } from '../../market/levels';
import type { Market } from '../../market/market';
import { Exact } from '../coins';
import type { Filled } from './filled';

const fee = new Exact(bookFee).div(100);
export const afterBookFee = new Exact(1).minus(fee);

/** Somebody's offer, from the side of who takes it. */
interface Offer {
  takes: Big;
  gives: Big;
}

/** Against whom a swap between a coin and usdt goes: who buys the coin, or who sells it. */
function offersFor(market: Market, source: string, destination: string): Offer[] {
  const side = ({ price, amount }: Level) => ({ coins: new Exact(amount), usdt: new Exact(amount).times(price) });
  if (destination === 'usdt')
    return ladderSides(market, source)
      .bids.map(side)
      .map(({ coins, usdt }) => ({ takes: coins, gives: usdt }));
  return ladderSides(market, destination)
    .asks.map(side)
    .map(({ coins, usdt }) => ({ takes: usdt, gives: coins }));
}

/** Takes one offer after the other. Beyond the last one somebody always trades at its price. */
function walk(offers: Offer[], paid: Big) {
  let [rest, got] = [paid, new Exact(0)];
  for (const [at, { takes, gives }] of offers.entries()) {
    const part = at === offers.length - 1 || rest.lt(takes) ? rest : takes;
    got = got.plus(part.times(gives).div(takes));
    rest = rest.minus(part);
  }
  return got;
}

/** What an amount brings in the books, after others have taken `before` of the best offers. */
export function fillInBooks(
  market: Market,
  source: string,
  destination: string,
  paid: Big,
  before = new Exact(0),
): Filled {
  const offers = offersFor(market, source, destination);
  const all = walk(offers, paid.plus(before)).minus(walk(offers, before));
  return { got: all.times(afterBookFee), gross: all, fees: [{ amount: all.times(fee), token: destination }] };
}

const QUICK_OFFERS = 3;
/** So much is exchanged at once; what goes beyond it takes a while. */
export const quickPart = (market: Market, source: string, destination: string) =>
  offersFor(market, source, destination)
    .slice(0, QUICK_OFFERS)
    .reduce((sum, { takes }) => sum.plus(takes), new Exact(0));
