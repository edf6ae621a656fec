import { getCounterCoinAndBaseCoin } from '@/core/amounts';
import { projectOf } from '@/core/amounts/coins';
import { exactly } from '@/core/amounts/decimals';
import { calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap } from '../quote/engines';
import type { SwapOrder, SwapOrderStatus } from './records';

const ended: SwapOrderStatus[] = ['filled', 'rejected', 'cancelled'];
export const isOpenOrder = ({ status }: Pick<SwapOrder, 'status'>) => !ended.includes(status);

/** Its owner takes it back, or we look into it: neither its price nor time moves it on. */
export const isHalted = ({ status }: Pick<SwapOrder, 'status'>) => status === 'stopping' || status === 'verifying';

/** It waits for its price, or the rest of it does, and its owner can take that back. */
export const isExecutingLimitOrder = ({ order_type, status }: SwapOrder) =>
  order_type === 'limit' && (status === 'executing' || status === 'partial_filled');

/** It has brought something; the rest of it may still come, or have been cancelled. */
export const isFilledOrPartiallyFilled = (order: SwapOrder) =>
  order.status === 'filled' ||
  order.status === 'partial_filled' ||
  ((!isOpenOrder(order) || order.status === 'stopping') && Number(order.filled_amount) > 0);

/** It was turned down half way: a part was exchanged, the rest is its owner's again. */
export const isPartlyDone = ({ status, filled_amount }: Pick<SwapOrder, 'status' | 'filled_amount'>) =>
  status === 'rejected' && Number(filled_amount) > 0;

/** It has ended without a swap: everything is its owner's again. */
export const hasPaidNothing = (order: SwapOrder) => !isOpenOrder(order) && !isFilledOrPartiallyFilled(order);

/** What an order has paid, or still means to: the rest of one that ended half way is its owner's again. */
export const paidBy = ({ status, filled_amount, source_amount }: SwapOrder) =>
  ['rejected', 'cancelled'].includes(status) && Number(filled_amount) > 0 ? filled_amount : source_amount;

/** NFTs of projects are traded among people, whole, and without a fee or a tax. */
export const isOfNfts = ({ source_coin, destination_coin }: SwapOrder) =>
  [source_coin, destination_coin].some(coin => projectOf(coin) !== undefined);

/** A price is told in the counter coin, for one base coin. */
export const pairOf = ({ source_coin, destination_coin }: SwapOrder) =>
  getCounterCoinAndBaseCoin({ sourceCoin: source_coin, destinationCoin: destination_coin });

/** How much of the order has been exchanged, in per cent, with two decimals at most. */
export function filledPercentage({ filled_amount, source_amount }: SwapOrder) {
  const [filled, whole] = [exactly(filled_amount), exactly(source_amount)];
  return filled && whole?.gt(0) ? filled.times(100).div(whole).round(2, 0).toFixed() : '0';
}

/** What the order brings: told by the server once all of it is there, before that worked out from its own price. */
export function calculateSwapDestinationAmount(swap: SwapOrder, counterCoin: string) {
  if (swap.destination_amount && swap.status !== 'partial_filled') return swap.destination_amount;
  if (swap.order_type !== 'limit' || !swap.limit_price) return null;
  return calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap({
    counterCoin,
    // What arrives, once the fee is kept: the form promised no more. NFTs change hands without one.
    ammLimitOrderEnabled: !isOfNfts(swap),
    sourceAmount: swap.source_amount,
    limitPrice: swap.limit_price,
    sourceCoin: swap.source_coin,
    destinationCoin: swap.destination_coin,
    isNumber: true,
  });
}
