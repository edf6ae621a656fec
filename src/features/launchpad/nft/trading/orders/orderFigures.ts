import { type Amount, add, divide, subtract } from '@/core/amounts';
import type { SwapOrder } from '@/features/swap/orders/records';

type Order = Pick<SwapOrder, 'order_type' | 'source_amount'> & Partial<SwapOrder>;

const isSale = ({ destination_coin }: Order) => destination_coin === 'usdt';
/** Nothing is known of what a division by nothing gives. */
const quotient = (amount: Amount | null | undefined, by: Amount | null | undefined) => {
  const found = divide(amount ?? Number.NaN, by ?? Number.NaN);
  return Number.isNaN(found) ? undefined : found;
};

/** USDT for one NFT; nothing until that is known. */
export function getOrderPrice(order: Order) {
  const { order_type, limit_price, source_amount, destination_amount } = order;
  if (order_type === 'limit') return limit_price ?? undefined;
  return isSale(order) ? quotient(destination_amount, source_amount) : quotient(source_amount, destination_amount);
}

/** What one NFT cost or brought in the end: that can be better than the price which its owner had set. */
export const getFinalPrice = (order: Order) =>
  getOrderPrice(order.status === 'filled' ? { ...order, order_type: 'market' } : order);

/** How many NFTs it is about; nothing until that is known. */
export function getOrderQuantity(order: Order) {
  const { order_type, source_amount, filled_amount = 0, destination_amount, limit_price } = order;
  if (isSale(order)) return source_amount;
  if (order_type !== 'limit') return destination_amount;
  // Those that are there may have cost less than the limit; only what is left is counted by it.
  const awaited = quotient(subtract(source_amount, filled_amount), limit_price);
  return awaited === undefined ? undefined : add(destination_amount ?? 0, awaited);
}

/** How many of them have changed hands; nothing unless that is a part. What is cancelled then was not in vain. */
export function getPartDone(order: Order) {
  const done = isSale(order) ? order.filled_amount : order.destination_amount;
  const isPart = order.order_type === 'limit' && Number(done) > 0 && Number(done) < Number(getOrderQuantity(order));
  return isPart ? done : undefined;
}

/** Counted texts begin with nothing: what is left is the word alone. */
export const removePrefix = (text: string) => text.replace('(0)', '');
