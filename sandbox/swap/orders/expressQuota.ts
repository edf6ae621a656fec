/*
 * Refuses a swap whose worth in dollars, together with what the user placed before, goes over the
 * sum for their country and documents. No running total is kept: the orders are added up anew at
 * each check, so one that ends as cancelled or rejected drops out by its status alone. It has to
 * run before the new order is placed, or that order would count twice.
 */
import type { BigSource } from 'big.js';
import { EXPRESS_SOURCE } from '@/features/buy/express/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import type { SandboxUser } from '../../core/users';
import { serverSettings } from '../../environment/settings';
import { marketPrices } from '../../market';
import { Exact, keptAs } from '../coins';
import type { NewSwap } from './newOrder';
import { orderList } from './orderList';

const DAY = 24 * 60 * 60;
const GIVEN_BACK = ['cancelled', 'rejected'];

/** Who buys and sells in one step may do so up to a sum, by how far their documents are. Many small orders count like a large one. */
export function checkExpressQuota(sandbox: Sandbox, { id, record }: SandboxUser, { source, paid }: NewSwap) {
  const quotas = serverSettings(sandbox).of(record.country_code ?? '').express_trade_quotas as
    | Record<string, { daily: string; monthly: string } | undefined>
    | undefined;
  const quota = quotas?.[record.doc_status ?? 'empty'];
  if (!quota) return;
  const market = marketPrices(sandbox);
  // Earlier orders are valued at the price of now, so the sum used can move without a new order.
  const dollars = (coin: string, amount: BigSource) => new Exact(amount).times(market.usd(keptAs(coin)));
  const placed = orderList(sandbox)
    .all()
    .filter(({ owner, record: order }) => owner.id === id && order.source === EXPRESS_SOURCE)
    .filter(({ record: order }) => !GIVEN_BACK.includes(order.status));

  function check(days: number, most: string, [span, spanInVietnamese]: [string, string]) {
    const since = sandbox.clock.seconds() - days * DAY;
    const used = placed
      .filter(({ record: order }) => order.created_at_timestamp > since)
      .reduce((sum, { record: order }) => sum.plus(dollars(order.source_coin, order.source_amount)), new Exact(0));
    if (used.plus(dollars(source, paid)).lte(most)) return;
    // Cut to whole dollars: 1000 less 400.6 leaves 599. It shows 0 when price moves have carried
    // the sum past the limit.
    const left = used.gt(most) ? '0' : new Exact(most).minus(used).round(0, 0).toFixed();
    refuse(`Your limit for ${span} leaves ${left} USD.`, `Hạn mức ${spanInVietnamese} của bạn còn ${left} USD.`);
  }
  check(1, quota.daily, ['24 hours', '24 giờ']);
  check(30, quota.monthly, ['30 days', '30 ngày']);
}
