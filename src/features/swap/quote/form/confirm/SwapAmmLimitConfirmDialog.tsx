import type { Amount } from '@/core/amounts';
import { LimitOrderSheet } from './LimitOrderSheet';
import type { SwapConfirmProps } from './records';

/** An order that waits in the pools, as it was confirmed. */
interface AmmLimitOrder {
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  estimatedDestinationAmount: Amount;
  limitPrice: Amount;
}

interface Props extends SwapConfirmProps {
  limitPrice: Amount;
  badLimitPricePercentage?: number | null;
  createSwap(order: AmmLimitOrder): void;
}

/** The last look at an order that waits in the pools for the user's price. */
export const SwapAmmLimitConfirmDialog = ({ createSwap, ...props }: Props) => {
  const { sourceCoin, sourceAmount, destinationCoin, destinationAmount, limitPrice, onClose } = props;
  const confirm = () => {
    createSwap({
      ...{ sourceCoin, sourceAmount, destinationCoin, limitPrice },
      estimatedDestinationAmount: destinationAmount,
    });
    onClose();
  };
  return <LimitOrderSheet {...props} onConfirm={confirm} />;
};
