import type { RecentCoinAddress } from '@/p2p/offers/recent-coin-address/records';
import type { FollowedTrade } from '@/p2p/trading/followed-trades/records';
import { said } from '../../core/languages';
import { pageOf } from '../../core/paging';
import { type Sandbox, signedIn } from '../../core/sandbox';
import { outgoingCoins } from '../../wallet/withdrawals/outgoingCoins';
import { type TradeTab, tabOf } from './rules';
import { roleOf, type TradeBook } from './tradeBook';
import { shownTo } from './views';

interface ListQuery {
  tradeStatus?: TradeTab;
  /** Looks for a trade by its number. */
  ref?: string;
  page?: string;
  per_page?: string;
}

interface Followable {
  followable_type: string;
  followable_id: number | string;
}

/** A user's trades by tab, and those whose value they go on watching. */
export function tradeLists(sandbox: Sandbox, trades: TradeBook) {
  const { api, clock, operator } = sandbox;
  api.get<{ Querystring: ListQuery }>('/api/v2/trades', async request => {
    const user = signedIn(request);
    const { tradeStatus, ref = '', ...page } = request.query;
    const found = trades
      .of(user)
      .filter(trade => (!tradeStatus || tabOf(trade.status) === tradeStatus) && trade.ref.includes(ref.toUpperCase()));
    const { items, meta } = pageOf(found, { per_page: '10', ...page });
    return { trades: items.map(trade => shownTo(trade, user, clock)), meta };
  });
  api.get('/api/v1/trades/download', async request => {
    const { email } = signedIn(request).record;
    const text = trades
      .of(signedIn(request))
      .map(({ ref, status, coin_amount, fiat_amount }) => [ref, status, coin_amount, fiat_amount].join(','))
      .join('\n');
    operator.send({ kind: 'mail', to: email, subject: said('Your trades', 'Giao dịch của bạn'), text });
    return true;
  });

  api.get('/api/v1/users/recent_used_coin_addresses', async (request): Promise<RecentCoinAddress[]> => {
    const user = signedIn(request);
    const ofTrades = trades
      .of(user)
      .flatMap(({ buyer, delivery, offer_data: { coin_currency } }) =>
        buyer === user && delivery ? { address: delivery.address, coin_currency } : [],
      );
    const ofWithdrawals = outgoingCoins(sandbox)
      .of(user)
      .flatMap(record =>
        'coin_address' in record && record.coin_address
          ? { address: record.coin_address, coin_currency: record.coin_currency }
          : [],
      );
    return [...ofTrades, ...ofWithdrawals.slice(0, 5)];
  });

  api.get<{ Querystring: { type?: string; page?: string; per_page?: string } }>(
    '/api/v1/followed_trades',
    async request => {
      const user = signedIn(request);
      // Swap orders are another list.
      const followed = trades
        .of(user)
        .filter(trade => request.query.type !== 'InstantOrder' && trade.followedBy.has(user.id));
      const { items, meta } = pageOf(followed, { per_page: '5', ...request.query });
      const followed_trades: FollowedTrade[] = items.map(trade => ({
        id: trade.id,
        followable_id: trade.id,
        ref: trade.ref,
        trade_type: roleOf(trade, user) === 'buyer' ? 'p2p_buy' : 'p2p_sell',
        source_currency: trade.offer_data.coin_currency,
        source_amount: trade.coin_amount,
        fiat_currency: trade.offer_data.currency,
        fiat_amount: trade.fiat_amount,
        created_at: new Date(trade.created_at).toISOString(),
      }));
      return { followed_trades, meta };
    },
  );
  const follow = (isFollowed: boolean) => async (request: Parameters<typeof signedIn>[0]) => {
    const user = signedIn(request);
    // A request that deletes may carry what it names in its address.
    const { followable_id } = { ...(request.query as object), ...(request.body as object) } as Followable;
    const trade = trades.of(user).find(({ id }) => id === Number(followable_id));
    if (isFollowed) trade?.followedBy.add(user.id);
    else trade?.followedBy.delete(user.id);
    if (trade) trades.changed(trade);
    return Boolean(trade);
  };
  api.post('/api/v1/followed_trades', follow(true));
  api.delete('/api/v1/followed_trades', follow(false));
}
