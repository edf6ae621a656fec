/*
 * Picks the sheet for an order in the books by its type and builds the order to match. A limit
 * order carries `limitPrice`, the other kind carries `slippageTolerance`, and neither carries
 * both. Both go through `place`, which creates the order and then closes.
 */
import { type Amount, divide, withPrecision } from '@/core/amounts';
import type { SwapOrderType } from '../state/records';
import { LimitOrderSheet } from './LimitOrderSheet';
import { MarketOrderSheet } from './MarketOrderSheet';
import type { SwapConfirmProps } from './records';

/** An order in the books, as it was confirmed. */
interface BookOrder {
  orderType: SwapOrderType;
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  limitPrice?: Amount;
  /** A fraction. */
  slippageTolerance?: number;
}

interface Props extends SwapConfirmProps {
  orderType: SwapOrderType;
  limitPrice: Amount;
  badLimitPricePercentage?: number | null;
  priceImpact?: number | null;
  swapRate: number;
  slippageTolerancePercentage: number;
  createSwap(order: BookOrder): void;
}

/** The last look at an order in the books. */
export function SwapConfirmDialog({ createSwap, orderType, limitPrice, ...props }: Props) {
  const { sourceCoin, sourceAmount, destinationCoin, slippageTolerancePercentage, onClose } = props;
  // Adds the one field that depends on the type to those that both kinds share.
  const place = (order: Partial<BookOrder>) => {
    createSwap({ orderType, sourceCoin, sourceAmount, destinationCoin, ...order });
    onClose();
  };
  if (orderType === 'limit')
    return <LimitOrderSheet {...props} limitPrice={limitPrice} onConfirm={() => place({ limitPrice })} />;
  // The sheet shows percent but the order takes a fraction: 0.5 becomes 0.005, passed through
  // `withPrecision` at 10.
  const slippageTolerance = withPrecision(divide(slippageTolerancePercentage, 100), 10);
  return <MarketOrderSheet {...props} kind="instant" onConfirm={() => place({ slippageTolerance })} />;
}
