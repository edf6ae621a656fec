/*
 * Serves the list of followed trades or swaps and the requests that start or stop following one.
 * Trades keep the ids of their followers in a set on the trade, while a swap carries a flag on its
 * own record, so each request first settles which kind it is about. Both kinds are turned into the
 * same item shape before they are paged.
 */
import type { FollowableType, FollowedTrade } from '@/features/p2p/my-trades/followed/records';
import type { SwapOrder } from '@/features/swap/orders/records';
import { pageOf } from '../../core/paging';
import { type Sandbox, signedIn } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { orderList } from '../../swap/orders/orderList';
import { roleOf, type Trade, type TradeBook } from './tradeBook';

interface Followable {
  followable_type: FollowableType;
  followable_id: number | string;
}

/**
 * Shows the trade from the reader's side: a buyer sees the coin that arrives after deductions, a
 * seller the coin that leaves including any fee.
 */
const tradeItem = (trade: Trade, reader: SandboxUser): FollowedTrade => ({
  id: trade.id,
  followable_id: trade.id,
  ref: trade.ref,
  ...(roleOf(trade, reader) === 'buyer'
    ? { trade_type: 'p2p_buy', source_amount: trade.buyer_receiving_coin_amount }
    : { trade_type: 'p2p_sell', source_amount: trade.seller_sending_coin_amount }),
  source_currency: trade.offer_data.coin_currency,
  fiat_currency: trade.offer_data.currency,
  fiat_amount: trade.fiat_amount,
  created_at: new Date(trade.created_at).toISOString(),
});

/**
 * A swap is named by its ref, so the numeric id is made of the digits in it: "AB12-34" would give
 * 1234. The timestamp is in seconds and Date wants milliseconds, hence the factor 1000.
 */
const swapItem = (order: SwapOrder): FollowedTrade => ({
  id: Number(order.ref.replace(/\D/g, '')),
  followable_id: order.ref,
  ref: order.ref,
  trade_type: 'swap',
  source_currency: order.source_coin,
  source_amount: order.source_amount,
  fiat_currency: order.destination_coin.toUpperCase(),
  fiat_amount: order.destination_amount ?? '0',
  created_at: new Date(order.created_at_timestamp * 1000).toISOString(),
});

/** Trades and swaps whose value somebody goes on watching: two lists. */
export function followedTrades(sandbox: Sandbox, trades: TradeBook) {
  const { api } = sandbox;
  const swaps = orderList(sandbox);

  api.get<{ Querystring: { type?: FollowableType; page?: string; per_page?: string } }>(
    '/api/v1/followed_trades',
    async request => {
      const user = signedIn(request);
      const { type, ...page } = request.query;
      // Anything but 'InstantOrder', a missing type too, lists trades. The empty arrays drop what
      // isn't followed while the rest is mapped.
      const followed =
        type === 'InstantOrder'
          ? swaps.of(user).flatMap(({ record }) => (record.is_followed ? swapItem(record) : []))
          : trades.of(user).flatMap(trade => (trade.followedBy.has(user.id) ? tradeItem(trade, user) : []));
      // Five to a page unless the query brings its own per_page, which is spread later and wins.
      const { items, meta } = pageOf(followed, { per_page: '5', ...page });
      return { followed_trades: items, meta };
    },
  );

  // Makes the handler for both routes; the flag is fixed when the route is registered.
  const follow = (is_followed: boolean) => async (request: Parameters<typeof signedIn>[0]) => {
    const user = signedIn(request);
    // A request that deletes may carry what it names in its address.
    const named = { ...(request.query as object), ...(request.body as object) } as Followable;
    if (named.followable_type === 'InstantOrder') {
      swaps.change(swaps.own(user, String(named.followable_id)), { is_followed });
      return true;
    }
    // Looks only among the user's own trades, so a stranger's id finds nothing and the answer is
    // false. Number() is needed because an id from the address is text.
    const trade = trades.of(user).find(({ id }) => id === Number(named.followable_id));
    if (is_followed) trade?.followedBy.add(user.id);
    else trade?.followedBy.delete(user.id);
    // Tells the listeners although the status stays the same, so they have to compare it with the
    // one before.
    if (trade) trades.changed(trade);
    return Boolean(trade);
  };
  api.post('/api/v1/followed_trades', follow(true));
  api.delete('/api/v1/followed_trades', follow(false));
}
