import type { SwapOrder, SwapOrderQuery } from '@/features/swap/orders/records';
import { pageOf } from '../../core/paging';
import { type SandboxFeature, signedIn } from '../../core/sandbox';
import { isNftSwap } from '../settings';
import { isOpen, type Order, orderList } from './orderList';

type Query = Partial<Record<keyof SwapOrderQuery | 'hide_cancelled', string>> & { 'sources[]'?: string | string[] };

const isOfTab: Record<string, (order: Order) => boolean> = {
  opening: isOpen,
  closed: order => !isOpen(order),
  followed: ({ record }) => !!record.is_followed,
};

/**
 * A pair has no direction here: who looks for btc and usdt wants what was bought and what was sold. Only pieces of projects
 * are listed apart.
 */
function isOfPair({ source_coin, destination_coin }: SwapOrder, query: Query) {
  const [source, destination] = [query.source_coin, query.destination_coin].map(coin => coin?.toLowerCase());
  if (source && destination && isNftSwap(source, destination))
    return source === source_coin && destination === destination_coin;
  return [source, destination].every(coin => !coin || [source_coin, destination_coin].includes(coin));
}

const isPoolOrder = ({ record }: Order) => !!record.is_amm_order && record.order_type !== 'limit';
/**
 * Those of pieces lie in the same list, though no pool trades them; also one at the market's price, until it is filled: its
 * money is set aside already.
 */
const isPoolLimit = (order: Order) => {
  const { is_amm_order, order_type, source_coin, destination_coin } = order.record;
  const isOfPieces = isNftSwap(source_coin, destination_coin);
  return order_type === 'limit' ? is_amm_order || isOfPieces : isOfPieces && isOpen(order);
};

/** The user's own orders, and what can be done to them. */
export const orderLists: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const orders = orderList(sandbox);

  const list = (path: string, name: string, isOfKind: (order: Order) => unknown) => {
    api.get<{ Querystring: Query }>(path, async request => {
      const { query } = request;
      const sources = [query['sources[]'] ?? []].flat();
      const found = orders
        .of(signedIn(request))
        .filter(isOfKind)
        .filter(isOfTab[query.tab_status ?? ''] ?? (() => true))
        .filter(({ record }) => isOfPair(record, query))
        .filter(({ record }) => sources.length === 0 || sources.includes(record.source ?? ''))
        .filter(({ record }) => query.hide_cancelled !== 'true' || record.status !== 'cancelled');
      const { items, meta } = pageOf(found, { per_page: '10', ...query });
      return { [name]: items.map(({ record }) => record), meta };
    });
    api.get<{ Params: { ref: string } }>(
      `${path}/:ref`,
      async request => orders.own(signedIn(request), request.params.ref).record,
    );
  };
  list('/api/v1/swap_orders', 'swap_orders', () => true);
  list('/api/v1/amm_orders', 'amm_orders', isPoolOrder);
  list('/api/v1/limit_orders', 'limit_orders', isPoolLimit);

  for (const path of ['/api/v1/instant_orders', '/api/v1/limit_orders'])
    api.put<{ Params: { ref: string } }>(`${path}/:ref/stop`, async request => {
      const order = orders.own(signedIn(request), request.params.ref);
      orders.stop(order);
      return true;
    });

  for (const [path, is_followed] of [
    ['follow', true],
    ['unfollow', false],
  ] as const)
    api.put<{ Params: { ref: string } }>(`/api/v1/swap_orders/:ref/${path}`, async request => {
      orders.change(orders.own(signedIn(request), request.params.ref), { is_followed });
      return true;
    });
};
