/*
 * Shows an order for the books for confirmation in one of two sheets: a limit order gets
 * LimitOrderSheet, the others a sheet with price, fee and slippage warning. Both end in place,
 * which adds the one field that differs to the shared ones, passes the order to createSwap and
 * closes.
 */
import { type Amount, displayCurrency, divide, withPrecision } from '@/core/amounts';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { ReversibleSwapRate } from '../../ReversibleSwapRate';
import { estimatedFee } from '../explain/estimatedFee';
import type { SwapOrderType } from '../state/records';
import { LimitOrderSheet } from './LimitOrderSheet';
import { Reassurance } from './Reassurance';
import type { SwapConfirmProps } from './records';
import { SlippageToleranceWarning } from './SlippageToleranceWarning';
import { SwapSheet } from './SwapSheet';

/** An order in the books, as it was confirmed. */
export interface BookOrder {
  orderType: SwapOrderType;
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  /**
   * Filled in for limit orders only; the others get slippageTolerance instead, so an order from
   * this dialog carries one of the two.
   */
  limitPrice?: Amount;
  /** A fraction. */
  slippageTolerance?: number;
}

interface Props extends SwapConfirmProps {
  orderType: SwapOrderType;
  limitPrice: Amount;
  badLimitPricePercentage?: number | null;
  swapRate: number;
  slippageTolerancePercentage: number;
  createSwap(order: BookOrder): void;
}

/** The last look at an order in the books. */
export function SwapConfirmDialog({ createSwap, orderType, limitPrice, ...props }: Props) {
  const { sourceCoin, sourceAmount, destinationCoin, destinationAmount, onClose } = props;
  const { slippageTolerancePercentage } = props;
  // The partial order is spread last, so a field in it wins over a shared one of the same name.
  // The dialog closes without waiting for an outcome.
  const place = (order: Partial<BookOrder>) => {
    createSwap({ orderType, sourceCoin, sourceAmount, destinationCoin, ...order });
    onClose();
  };
  // Limit orders leave here, ahead of the slippage sum: they send the price they were given and no
  // tolerance.
  if (orderType === 'limit')
    return <LimitOrderSheet {...props} limitPrice={limitPrice} onConfirm={() => place({ limitPrice })} />;
  // From percentage to fraction: 1 becomes 0.01.
  const slippageTolerance = withPrecision(divide(slippageTolerancePercentage, 100), 10);
  return (
    <SwapSheet {...props} title={translate('swap_check')} onConfirm={() => place({ slippageTolerance })}>
      <Facts>
        <Fact label={translate('swap_price')}>
          <ReversibleSwapRate {...props} />
        </Fact>
        <Fact label={translate('swap_fee_inside')}>{estimatedFee({ ...props, kind: 'instant' })}</Fact>
        <SlippageToleranceWarning
          estimatedDestinationAmount={destinationAmount}
          {...{ slippageTolerancePercentage, destinationCoin }}
        />
      </Facts>
      <Reassurance>
        {translate('swap_keeps_coins', {
          percentage: slippageTolerancePercentage,
          coin: displayCurrency(sourceCoin),
        })}
      </Reassurance>
    </SwapSheet>
  );
}
