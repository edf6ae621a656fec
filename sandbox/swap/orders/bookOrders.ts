/*
 * Takes requests for swaps and sends each down one of three ways: swaps of NFTs go to
 * `placeNftOrder`, limit orders to `waiting.place`, and market orders are priced, placed and
 * filled here. A market order is held against `least`, which is fixed at the request: before its
 * money is set aside, when its course comes to its end, and before its rest is exchanged. A
 * refusal before `orders.place` leaves nothing to undo; after it, `orders.end` has to free what is
 * still held.
 */
import type { InstantOrderRequest, SwapOrder } from '@/features/swap/orders/records';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { placeNftOrder } from '../../launchpad/nftMarket/orders';
import { marketPrices } from '../../market';
import { amountOf, cut } from '../coins';
import { fillInBooks, quickPart } from '../filling/books';
import { isInBooks, isNftSwap } from '../settings';
import { course } from './course';
import { leastOf, priceHasChanged } from './keepsPromise';
import { notSupported, swapOf } from './newOrder';
import { orderList, type Worth } from './orderList';
import { waitForPrice } from './waitForPrice';

/** What goes beyond the best offers takes a while. */
const REST = 5;

/** Swaps in the order books, at the market's price or at the user's own. */
export const bookOrders: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const market = marketPrices(sandbox);
  const orders = orderList(sandbox);
  const waiting = waitForPrice(sandbox);

  api.post<{ Body: InstantOrderRequest }>('/api/v1/instant_orders', async (request): Promise<SwapOrder> => {
    const user = signedIn(request);
    const swap = swapOf(sandbox, request.body);
    const { source, destination, paid } = swap;
    if (isNftSwap(source, destination)) return placeNftOrder(sandbox, user, swap, request.body);
    if (!isInBooks(source, destination)) notSupported();
    const { order_type } = request.body;
    // What was to wait for a price must not be swapped at any.
    if (order_type !== 'market' && order_type !== 'limit')
      refuse('Choose a market or a limit order.', 'Hãy chọn lệnh thị trường hoặc lệnh giới hạn.');
    if (order_type === 'limit') {
      course(sandbox).mayBegin();
      return waiting.place(user, swap, request.body.limit_price, { is_amm_order: false }).record;
    }

    const worth: Worth = (amount, before) => fillInBooks(market, source, destination, amount, before);
    // A function and not a value, since each call has to ask the books anew. Without an estimate
    // in the request it also sets the promise.
    const all = () => fillInBooks(market, source, destination, paid).got;
    const { estimated_destination_amount: promised = all(), slippage_tolerance } = request.body;
    // A promise of 100 with a tolerance of 0.005 gives 99.5, and this stays the bound however the
    // price moves later.
    const least = leastOf(amountOf(promised), slippage_tolerance);
    if (all().lt(least)) refuse(priceHasChanged, undefined, 'price_changed');
    course(sandbox).mayBegin();
    const order = orders.place(
      user,
      { order_type: 'market', source_coin: source, destination_coin: destination, source_amount: paid.toFixed() },
      worth,
    );
    course(sandbox).begin(order, ['placing', 'executing'], () => {
      if (all().lt(least)) return orders.end(order, 'rejected', priceHasChanged);
      const first = cut(quickPart(market, source, destination), source);
      if (paid.lte(first)) return orders.fill(order);
      orders.fill(order, first);
      orders.next(order, REST, () => {
        // All of it brings what was promised, or the rest stays with its owner.
        const rest = worth(order.held, first)?.got ?? 0;
        // With a `least` of 99.5 and 58 brought so far, the rest must bring 41.5. If it doesn't,
        // the first part stays exchanged.
        if (order.brought.got.plus(rest).lt(least)) orders.end(order, 'rejected', priceHasChanged);
        else orders.fill(order);
      });
    });
    return order.record;
  });
};
