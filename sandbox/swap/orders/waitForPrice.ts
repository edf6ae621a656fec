import type Big from 'big.js';
import type { SwapOrder } from '@/features/swap/orders/records';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { nftBooks } from '../../launchpad/nftMarket/books';
import { marketPrices } from '../../market';
import { amountOf, keptAs } from '../coins';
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

  /** What one of the source coin brings now; nothing while nobody trades it. */
  function rateNow({ source_coin: source, destination_coin: destination }: SwapOrder) {
    if (!isNftSwap(source, destination)) return market.usd(keptAs(source)).div(market.usd(keptAs(destination)));
    const best = source === 'usdt' ? pieces.best(destination, 'sell') : pieces.best(source, 'buy');
    return best && rateAt({ source_coin: source, destination_coin: destination }, best);
  }

  function look(order: Order) {
    const { record } = order;
    if (record.order_type !== 'limit' || record.status !== 'executing' || reached.has(order)) return;
    if (!rateNow(record)?.gte(rateAt(record, record.limit_price ?? 0))) return;
    reached.add(order);
    orders.next(order, FILLING, () => orders.fill(order));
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
