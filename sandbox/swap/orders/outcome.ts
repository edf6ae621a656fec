import type Big from 'big.js';
import { getCounterCoinAndBaseCoin } from '@/core/amounts/coins';
import type { SwapOrder } from '@/features/swap/orders/records';
import { cut, Exact } from '../coins';
import type { Order } from './orderList';

type Pair = Pick<SwapOrder, 'source_coin' | 'destination_coin'>;

/** A price is told in one coin of the pair, always the same, for one of the other. */
const isSold = ({ source_coin: sourceCoin, destination_coin: destinationCoin }: Pair) =>
  getCounterCoinAndBaseCoin({ sourceCoin, destinationCoin }).baseCoin === sourceCoin;

/** What one of the source coin brings at such a price. */
export const rateAt = (pair: Pair, price: Big.BigSource) => (isSold(pair) ? new Exact(price) : new Exact(1).div(price));

const PRICE_DIGITS = 12;
const FEE_DIGITS = 12;
const priceOf = (pair: Pair, paid: Big, got: Big) =>
  new Exact((isSold(pair) ? got.div(paid) : paid.div(got)).toPrecision(PRICE_DIGITS)).toFixed();

/** What the user is told of what was exchanged so far. */
export function outcomeOf({ record, held, brought: { got, gross, fees } }: Order): Partial<SwapOrder> {
  const paid = new Exact(record.source_amount).minus(held);
  const coin = record.destination_coin;
  const arrived = cut(got, coin);
  return {
    filled_amount: paid.toFixed(),
    destination_amount: arrived.toFixed(),
    destination_amount_after_fee: arrived.toFixed(),
    destination_fee_amount: cut(gross, coin).minus(arrived).toFixed(),
    // Small fees are less than the coin's last digit.
    fees_info: fees.map(({ amount, token }) => ({ amount: amount.round(FEE_DIGITS).toFixed(), token })),
    ...(got.gt(0) && {
      executed_price: priceOf(record, paid, gross),
      executed_price_after_fee: priceOf(record, paid, got),
    }),
  };
}
