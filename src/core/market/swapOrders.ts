import { EventPool } from './EventPool';
import { isSameData } from './isSameData';
import type { ListedSwapOrder, SwapHistory, SwapOrderList, SwapTabStatus } from './records';

type Orders = Partial<SwapOrderList>;

/** Shows these open orders, given newest first; without any, none. */
export function setSwapOrdersToEventPool({ swapRefs = [], swapTimestamps = [], swaps = {} }: Orders = {}) {
  EventPool.openSwaps.setState(() => ({
    swapRefs: [...swapRefs].reverse(),
    swapTimestamps: [...swapTimestamps].reverse(),
    swaps,
  }));
}

export const handleUpdateOpenSwapOrderStore = (change: Orders) =>
  EventPool.openSwaps.setState(state => ({ ...state, ...change }));

/** An open order was placed or changed. */
export function handleSwapOrderUpdate(order?: ListedSwapOrder) {
  if (!order) return;
  const { swapRefs, swapTimestamps, swaps } = EventPool.openSwaps.getState();
  if (isSameData(swaps[order.ref], order)) return;
  const isOlder = order.created_at_timestamp < (swapTimestamps.at(-1) ?? 0);
  const isNew = !swaps[order.ref] && !isOlder;
  handleUpdateOpenSwapOrderStore({
    swaps: { ...swaps, [order.ref]: order },
    ...(isNew && {
      swapRefs: [...swapRefs, order.ref],
      swapTimestamps: [...swapTimestamps, order.created_at_timestamp],
    }),
  });
}

/** Shows this page of past orders, given newest first; without any, none. */
export function setSwapHistoryOrdersToEventPool(
  { swapRefs = [], swapTimestamps = [], swaps = {} }: Orders = {},
  tabStatus: SwapTabStatus = 'opening',
) {
  EventPool.swapHistory.setState(() => ({
    tabStatus,
    swapRefs,
    swapTimestamps,
    swaps,
    swapRefsByMonth: groupOrderRefsByMonth(swapRefs, swaps, tabStatus),
  }));
}

export const handleUpdateHistorySwapOrderStore = (change: Partial<SwapHistory>) =>
  EventPool.swapHistory.setState(state => ({ ...state, ...change }));

/** A past order arrived or changed. `regroup` when the change decides whether the tab shows it at all. */
export function handleSwapHistoryOrdersUpdate(order?: ListedSwapOrder, regroup = false) {
  if (!order) return;
  const { tabStatus, swapRefs, swapTimestamps, swaps } = EventPool.swapHistory.getState();
  if (isSameData(swaps[order.ref], order)) return;
  const isOlder = order.created_at_timestamp < (swapTimestamps.at(-1) ?? 0);
  const isNew = !swaps[order.ref] && !isOlder;
  const nextSwaps = { ...swaps, [order.ref]: order };
  const nextRefs = isNew ? [order.ref, ...swapRefs] : swapRefs;
  handleUpdateHistorySwapOrderStore({
    swaps: nextSwaps,
    ...((isNew || regroup) && {
      swapRefs: nextRefs,
      swapTimestamps: isNew ? [order.created_at_timestamp, ...swapTimestamps] : swapTimestamps,
      swapRefsByMonth: groupOrderRefsByMonth(nextRefs, nextSwaps, tabStatus),
    }),
  });
}

/** The refs under the month in which each order was placed; the followed tab has no place for what is not followed. */
export function groupOrderRefsByMonth(
  refs: string[],
  swaps: Record<string, ListedSwapOrder>,
  tabStatus: SwapTabStatus,
) {
  const months: Record<string, string[]> = {};
  for (const ref of refs) {
    const order = swaps[ref];
    if (!order || (tabStatus === 'followed' && order.is_followed === false)) continue;
    const placed = new Date(order.created_at_timestamp * 1000);
    const month = `${placed.getFullYear()}-${String(placed.getMonth() + 1).padStart(2, '0')}`;
    months[month] = [...(months[month] ?? []), ref];
  }
  return months;
}
