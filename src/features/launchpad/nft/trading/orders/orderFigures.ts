import { type Amount, divide } from '@/core/amounts';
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

/** How many NFTs it is about; nothing until that is known. */
export function getOrderQuantity(order: Order) {
  if (isSale(order)) return order.source_amount;
  return order.order_type === 'limit' ? quotient(order.source_amount, order.limit_price) : order.destination_amount;
}

/** Counted texts begin with nothing: what is left is the word alone. */
export const removePrefix = (text: string) => text.replace('(0)', '');
