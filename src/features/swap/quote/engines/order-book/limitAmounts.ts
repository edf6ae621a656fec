import { type Amount, exactly, withPrecision } from '@/core/amounts/decimals';
import { formatCoinAmount } from '@/core/amounts/formatAmount';

interface LimitAmountParams {
  /** In counter coin per base coin. */
  limitPrice: Amount;
  /** The coin that the price is named in; without one it is the coin of the known amount. */
  counterCoin?: string;
  precision?: number;
  isNumber?: boolean;
  roundUp?: boolean;
  /** What the fee leaves of the amount that is got. */
  adjustmentRate?: Amount;
}

/** An amount at a price. It is multiplied when the price says so: the detour over 1 / price loses the last digit. */
function exchange(amount: Amount, price: Amount, isMultiplied: boolean) {
  const [known, limit] = [exactly(amount), exactly(price)];
  if (!known || !limit?.gt(0)) return undefined;
  return isMultiplied ? known.times(limit) : known.div(limit);
}

const written = (amount: Amount, coin: string, { precision, isNumber, roundUp = false }: LimitAmountParams) =>
  isNumber && precision !== undefined
    ? withPrecision(amount, precision, { roundUp })
    : formatCoinAmount(amount, coin, { precision, stripInsignificantZeros: false, roundUp });

/** What an order brings when it is filled at its price; null without a price. */
export function calculateLimitOrderSwapDestinationAmount(
  params: LimitAmountParams & { destinationCoin: string; sourceAmount: Amount },
) {
  const { destinationCoin, sourceAmount, limitPrice, counterCoin, adjustmentRate = 1 } = params;
  const amount = exchange(sourceAmount, limitPrice, counterCoin === destinationCoin)?.times(adjustmentRate);
  return amount ? written(amount.toFixed(), destinationCoin, params) : null;
}

/** What an order has to pay so that its price brings the amount; null without a price. */
export function calculateLimitOrderSwapSourceAmount(
  params: LimitAmountParams & { sourceCoin: string; destinationAmount: Amount },
) {
  const { sourceCoin, destinationAmount, limitPrice, counterCoin, adjustmentRate = 1 } = params;
  const amount = exchange(destinationAmount, limitPrice, counterCoin === sourceCoin)?.div(adjustmentRate);
  return amount ? written(amount.toFixed(), sourceCoin, params) : null;
}
