import type { Amount } from '@/core/amounts';
import { exactly, withPrecision } from '@/core/amounts/decimals';
import {
  calculateDestinationAmountBasedOnSourceAmount,
  calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap,
  calculateSourceAmountBasedOnDestinationAmount,
  calculateSourceAmountBasedOnDestinationAmountWithLimitOrderSwap,
  maxDestinationPrecision,
  maxSourcePrecision,
  type SwapPair,
} from '../engines';

interface Order extends SwapPair {
  orderType: 'market' | 'limit';
  /** In counter coin for one base coin. */
  limitPrice?: Amount;
  counterCoin?: string;
  ammLimitOrderEnabled?: boolean;
  showPriceBeforeFeeEnabled?: boolean;
}

const limitOf = ({ limitPrice = '', counterCoin = '', ...order }: Order) => ({
  ...order,
  limitPrice,
  counterCoin,
  isNumber: true,
});

/** Nobody can type, or pay, half a unit. What has to be paid goes up: a unit less would not bring what was asked for. */
const cut = (amount: Amount | null, precision: number, roundUp = false) =>
  exactly(amount) ? withPrecision(amount as Amount, precision, { roundUp }) : null;

/** What an order in the books, or one at the user's own price, pays for an amount; null without a price. */
export function calculateSourceAmount({ destinationAmount, ...order }: Order & { destinationAmount?: Amount | null }) {
  if (!exactly(destinationAmount)?.gt(0)) return null;
  const amount =
    order.orderType === 'limit'
      ? calculateSourceAmountBasedOnDestinationAmountWithLimitOrderSwap({
          ...limitOf(order),
          destinationAmount,
          roundUp: true,
        })
      : calculateSourceAmountBasedOnDestinationAmount({ ...order, destinationAmount, isNumber: true });
  return cut(amount, maxSourcePrecision(order), true);
}

/** What an order in the books, or one at the user's own price, brings for an amount; null without a price. */
export function calculateDestinationAmount({ sourceAmount, ...order }: Order & { sourceAmount?: Amount | null }) {
  if (!exactly(sourceAmount)?.gt(0)) return null;
  const amount =
    order.orderType === 'limit'
      ? calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap({ ...limitOf(order), sourceAmount })
      : calculateDestinationAmountBasedOnSourceAmount({ ...order, sourceAmount, isNumber: true });
  return cut(amount, maxDestinationPrecision(order));
}
