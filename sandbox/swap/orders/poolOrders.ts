/*
 * Takes swap requests on three routes and turns them into orders. The two market routes share
 * place, which prices the swap, runs the checks, stores the order and lets it run its course,
 * looking at the price once more before the filling. The limit route sends NFT pairs to their own
 * market and leaves other orders to waitForPrice. In each route the checks come before the order
 * is stored, so a refused request leaves no order behind.
 */
import { EXPRESS_SOURCE } from '@/features/buy/express/records';
import type { AmmQuickTradeParams } from '@/features/p2p/offers/best-offers/records';
import type { AmmLimitOrderRequest, AmmOrderRequest, SwapOrder } from '@/features/swap/orders/records';
import { refuse } from '../../core/refuse';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { placeNftOrder } from '../../launchpad/nftMarket/orders';
import { marketPrices } from '../../market';
import { amountOf, cut } from '../coins';
import { fillInPools } from '../filling/pools';
import { openFromSwap } from '../positions/openFromSwap';
import { isNftSwap } from '../settings';
import { cashbackFor } from './cashback';
import { course } from './course';
import { checkExpressQuota } from './expressQuota';
import { leastOf, priceHasChanged } from './keepsPromise';
import { notSupported, swapOf } from './newOrder';
import { orderList } from './orderList';
import { waitForPrice } from './waitForPrice';

/** Swaps through the liquidity pools, at their price or at the user's own. */
export const poolOrders: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const market = marketPrices(sandbox);
  const orders = orderList(sandbox);

  // The given facts are spread last, so they win over the ones set here.
  function place(user: SandboxUser, request: AmmOrderRequest | AmmQuickTradeParams, facts: Partial<SwapOrder> = {}) {
    const swap = swapOf(sandbox, request);
    const { source, destination, paid } = swap;
    const estimate = {
      route: request.estimated_swap_route,
      info: 'swap_route_info' in request ? request.swap_route_info : undefined,
    };
    // Asks the pools anew at each call. The order gets this function and not a fixed result, so it
    // can be priced again later and for another amount.
    const worth = (amount = paid) => fillInPools(market, { source, destination, paid: amount, estimate });
    const now = worth();
    if (!now) return notSupported();
    const promised = amountOf(request.estimated_destination_amount, destination);
    const least = leastOf(promised, request.slippage_tolerance);
    // What arrives is cut to the coin's digits before it is compared, as that is what the user
    // would receive. Exactly the least amount still passes.
    if (cut(now.got, destination).lt(least)) refuse(priceHasChanged, undefined, 'price_changed');
    if (request.source === EXPRESS_SOURCE) checkExpressQuota(sandbox, user, swap);
    // The voucher is looked at before there is an order, and the function that comes back ties it
    // to the order once that exists.
    const useVoucher = cashbackFor(sandbox, user, swap, 'voucher_code' in request ? request.voucher_code : null);
    course(sandbox).mayBegin();
    const order = orders.place(
      user,
      {
        ...{ order_type: 'market', source_coin: source, destination_coin: destination, source_amount: paid.toFixed() },
        ...{ is_amm_order: true, source: request.source ?? null },
        ...facts,
      },
      amount => worth(amount),
    );
    useVoucher(order);
    // Time passes between placing and filling, so the price is held against the same least amount
    // again. If it has fallen below, the order ends as rejected instead of being filled.
    course(sandbox).begin(order, ['pending', 'executing'], () => {
      const filled = worth();
      if (filled && cut(filled.got, destination).lt(least)) orders.end(order, 'rejected', priceHasChanged);
      else orders.fill(order);
    });
    return order;
  }

  api.post<{ Body: AmmOrderRequest }>(
    '/api/v1/amm_orders',
    async (request): Promise<SwapOrder> => place(signedIn(request), request.body).record,
  );
  api.post<{ Body: AmmQuickTradeParams }>('/api/v1/amm_orders/quick_trade', async request => {
    const user = signedIn(request);
    const order = place(user, request.body, { is_quick_trade: true });
    if (request.body.payable_type === 'AmmPosition') {
      // The order may already have a step to run after filling, so that one is kept and called
      // first. Assigning the new one alone would drop it.
      const payCashback = order.afterFilled;
      order.afterFilled = () => {
        payCashback?.();
        openFromSwap(sandbox, order, request.body.payable_info);
      };
    }
    return { ref: order.record.ref };
  });

  api.post<{ Body: AmmLimitOrderRequest }>('/api/v1/limit_orders', async (request): Promise<SwapOrder> => {
    const user = signedIn(request);
    const swap = swapOf(sandbox, request.body);
    // Has to come before the question to the pools, since these pairs are handled by the NFT
    // market.
    if (isNftSwap(swap.source, swap.destination)) return placeNftOrder(sandbox, user, swap, request.body);
    // Only asks whether the pools can do this swap at all. The amount they name is not used,
    // because the order is filled at the user's limit.
    if (!fillInPools(market, swap)) notSupported();
    const useVoucher = cashbackFor(sandbox, user, swap, request.body.voucher_code);
    course(sandbox).mayBegin();
    // The market is looked at as soon as the order is placed, so a limit already reached starts
    // its filling without waiting for the next price move.
    const order = waitForPrice(sandbox).place(user, swap, request.body.limit_price, { is_amm_order: true });
    useVoucher(order);
    return order.record;
  });
};
