import { type SwapTabStatus, TAB_STATUSES } from '@/core/market/records';
import type { SwapOrder } from '../records';
import { isOpenOrder } from '../standing';
import type { SwapHistoryFilters } from './records';

const isOfTab = (order: SwapOrder, tabStatus: SwapTabStatus) =>
  tabStatus === TAB_STATUSES.followed
    ? !!order.is_followed
    : isOpenOrder(order) === (tabStatus === TAB_STATUSES.opening);

/** Whether an order belongs into the tab, and to the pair, which has no direction. */
export function fitsHistory(
  order: SwapOrder,
  { tabStatus, filters: { pair } }: { tabStatus: SwapTabStatus; filters: SwapHistoryFilters },
) {
  const coins = [order.source_coin, order.destination_coin];
  return isOfTab(order, tabStatus) && (!pair || pair.split('_').every(coin => coins.includes(coin)));
}
