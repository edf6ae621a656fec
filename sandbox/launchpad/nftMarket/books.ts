import Big from 'big.js';
import type { NftOrderBook } from '@/features/launchpad/nft/trading/records';
import { makeRandom } from '../../core/random';
import { service } from '../../core/service';
import { nfts } from '../../environment/coins';
import { marketPrices } from '../../market';

/** Who sells pieces, and who buys them. */
export type Side = 'buy' | 'sell';

interface Level {
  price: Big;
  amount: number;
}

const LEVELS = 8;
const MOVE_EVERY = 5_000;
/** Between two prices: a part of the price, but never less than a cent. */
const STEP = 0.004;

const isOnOffer = ({ amount }: Level) => amount > 0;

/** What stands on offer for each project's pieces: whole ones, at whole cents. It is drawn anew every few seconds. */
export const nftBooks = service(sandbox => {
  const { clock, options, rooms } = sandbox;
  const market = marketPrices(sandbox);
  const random = makeRandom(options.seed + 31); // its own chance: it changes nothing elsewhere
  const listeners: (() => void)[] = [];

  function drawSide(nft: string, direction: 1 | -1): Level[] {
    const middle = market.usd(nft).round(2);
    const step = new Big(Math.max(0.01, Number(middle.times(STEP).toFixed(2))));
    return Array.from({ length: LEVELS }, (_, at) => {
      const price = middle.plus(step.times(direction * (at + 1)));
      return { price, amount: Math.ceil((random.between(60, 240) * (at + 1)) / price.toNumber()) };
    });
  }
  const draw = (nft: string) => ({ buy: drawSide(nft, -1), sell: drawSide(nft, 1) });
  const books = new Map(nfts.map(nft => [nft, draw(nft)]));
  const side = (nft: string, name: Side) => books.get(nft)?.[name].filter(isOnOffer) ?? [];

  const shown = (nft: string, name: Side) =>
    side(nft, name).map(({ price, amount }) => ({ price: price.toFixed(), amount: String(amount) }));
  const record = (nft: string): NftOrderBook => ({ buy: shown(nft, 'buy'), sell: shown(nft, 'sell') });
  const tell = (nft: string) => rooms.send(`artuvo_order_book_${nft}`, 'update', record(nft));

  clock.every(MOVE_EVERY, () => {
    for (const nft of nfts) {
      books.set(nft, draw(nft));
      tell(nft);
    }
    for (const listener of listeners) listener();
  });

  return {
    record,
    best: (nft: string, name: Side) => side(nft, name)[0]?.price,
    /** How many pieces are on offer; with a price, only those that cost no more, or bring no less. */
    piecesOn: (nft: string, name: Side, limit?: Big.BigSource) =>
      side(nft, name)
        .filter(({ price }) => limit === undefined || (name === 'sell' ? price.lte(limit) : price.gte(limit)))
        .reduce((sum, { amount }) => sum + amount, 0),
    /** What so many pieces cost or bring, the best offers first. */
    totalOf(nft: string, name: Side, pieces: number) {
      let rest = pieces;
      return side(nft, name).reduce((total, { price, amount }) => {
        const part = Math.min(rest, amount);
        rest -= part;
        return total.plus(price.times(part));
      }, new Big(0));
    },
    /** Somebody has them now: nobody else can. */
    take(nft: string, name: Side, pieces: number) {
      let rest = pieces;
      for (const level of side(nft, name)) {
        const part = Math.min(rest, level.amount);
        level.amount -= part;
        rest -= part;
      }
      tell(nft);
    },
    onMove: (listener: () => void) => void listeners.push(listener),
  };
});
