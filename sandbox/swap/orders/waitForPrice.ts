import type Big from 'big.js';
import type { SwapOrder } from '@/features/swap/orders/records';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { nftBooks } from '../../launchpad/nftMarket/books';
import { marketPrices } from '../../market';
import { amountOf, Exact, keptAs } from '../coins';
import { afterBookFee } from '../filling/books';
import { isNftSwap } from '../settings';
import type { NewSwap } from './newOrder';
import { type Order, orderList, type Worth } from './orderList';
import { rateAt } from './outcome';

/** In seconds, once the market is there. */
const FILLING = 2;

/** What an order brings at the user's own price: never less, and never more. */
export const worthAt =
  (record: Pick<SwapOrder, 'source_coin' | 'destination_coin'>, price: Big.BigSource): Worth =>
  amount => {
    const gross = amount.times(rateAt(record, price));
    const got = isNftSwap(record.source_coin, record.destination_coin) ? gross : gross.times(afterBookFee);
    return { gross, got, fees: [{ amount: gross.minus(got), token: record.destination_coin }] };
  };

/** Orders at the user's own price. They wait until the market reaches it. */
export const waitForPrice = service(sandbox => {
  const market = marketPrices(sandbox);
  const orders = orderList(sandbox);
  const pieces = nftBooks(sandbox);
  const reached = new WeakSet<Order>();

  /** What one of the source coin brings now. */
  const rateNow = ({ source_coin: source, destination_coin: destination }: SwapOrder) =>
    market.usd(keptAs(source)).div(market.usd(keptAs(destination)));

  function look(order: Order) {
    const { record } = order;
    const isWaiting = record.status === 'executing' || record.status === 'partial_filled';
    if (record.order_type !== 'limit' || !isWaiting || reached.has(order)) return;
    if (order.owner.record.status === 'banned') return; // it goes on waiting until the account is unlocked
    if (isNftSwap(record.source_coin, record.destination_coin)) return takePieces(order);
    if (!rateNow(record).gte(rateAt(record, record.limit_price ?? 0))) return;
    reached.add(order);
    orders.next(order, FILLING, () => orders.fill(order));
  }

  /** NFTs change hands at the price of who stood in the book before: as good as the order's own, or better. */
  function takePieces(order: Order) {
    const { source_coin, destination_coin, limit_price } = order.record;
    const limit = limit_price ?? 0;
    const isSale = destination_coin === 'usdt';
    const [nft, side] = isSale ? ([source_coin, 'buy'] as const) : ([destination_coin, 'sell'] as const);
    const wanted = isSale ? order.held : order.held.div(limit);
    const count = Math.min(wanted.toNumber(), pieces.piecesOn(nft, side, limit));
    if (count === 0) return;
    const total = new Exact(pieces.totalOf(nft, side, count));
    pieces.take(nft, side, count);
    reached.add(order);
    orders.next(order, FILLING, () => {
      reached.delete(order); // what nobody took goes on waiting
      const [given, got] = isSale ? [new Exact(count), total] : [total, new Exact(count)];
      if (!isSale) orders.save(order, new Exact(limit).times(count).minus(total));
      order.worth = () => ({ gross: got, got, fees: [] });
      orders.fill(order, given);
    });
  }
  market.onMove(() => orders.all().forEach(look));
  pieces.onMove(() => orders.all().forEach(look));

  return {
    place(user: SandboxUser, { source, destination, paid }: NewSwap, price: unknown, facts: Partial<SwapOrder>) {
      const pair = { source_coin: source, destination_coin: destination };
      const limit_price = amountOf(price).toFixed();
      const order = orders.place(
        user,
        { ...pair, ...facts, order_type: 'limit', status: 'executing', source_amount: paid.toFixed(), limit_price },
        worthAt(pair, limit_price),
      );
      look(order);
      return order;
    },
  };
});
