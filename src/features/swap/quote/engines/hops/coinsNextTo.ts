import { coinsPooledWith } from '../pools/livePools';
import type { OrderBooks } from '../records';
import { bookKey, levelsOf } from './bookLevels';

/** What a coin is turned into at once, by an order book or a pool, in the order of the alphabet. */
export function coinsNextTo(sourceCoin: string, orderBooks: OrderBooks = {}) {
  const booked = Object.keys(orderBooks)
    .map(key => key.split('_'))
    .flatMap(([coin = '', source]) => (source === sourceCoin ? coin : []))
    .filter(destinationCoin => levelsOf(orderBooks[bookKey({ sourceCoin, destinationCoin })]).length > 0);
  return [...new Set([...booked, ...coinsPooledWith(sourceCoin)])].sort();
}
