/*
 * Shows a market swap for a last check: rate, fee, tax, cashback, slippage and price impact, laid
 * out inside `SwapSheet`. The consent hook supplies both the impact text and the consent control,
 * and its `isMissing` keeps the sheet's button disabled. The order itself is placed by the
 * parent's `onConfirm`, and `children` let a caller add its own controls below.
 */
import type { ReactNode } from 'react';
import { displayCurrency } from '@/core/amounts';
import { CashbackFact } from '@/features/rewards/vouchers';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import { usePriceImpactConsent } from '../../at-market';
import type { NormalizedSwapRoute } from '../../engines';
import { ReversibleSwapRate } from '../../ReversibleSwapRate';
import { estimatedFee } from '../explain/estimatedFee';
import type { SwapKind } from '../explain/swapKind';
import { useAfterTax } from '../explain/withheldTax';
import { Reassurance } from './Reassurance';
import type { SwapConfirmProps } from './records';
import { SlippageToleranceWarning } from './SlippageToleranceWarning';
import { SwapSheet } from './SwapSheet';
import { WithheldTax } from './WithheldTax';

interface Props extends SwapConfirmProps {
  kind: SwapKind;
  swapRate: number;
  /** Absent when the amount does not move its price. */
  priceImpact?: number | null;
  /**
   * In percent, not a fraction: 1 means 1%. Callers divide it by 100 themselves when they build
   * the order.
   */
  slippageTolerancePercentage: number;
  estimatedSwapRoute?: NormalizedSwapRoute | null;
  onConfirm(): void;
  children?: ReactNode;
}

/** The last look at a swap at the market's price. An amount that moves its price a lot is agreed to first. */
export function MarketOrderSheet({ kind, priceImpact, slippageTolerancePercentage, children, ...props }: Props) {
  const { sourceCoin, destinationCoin } = props;
  // The minimum in the slippage lines starts from the amount after tax, as does the headline in
  // `SwapSheet`. Passing `destinationAmount` instead would make the two disagree whenever tax is
  // withheld.
  const { left } = useAfterTax(props);
  // One hook result feeds three places, so the button and the consent control depend on the same
  // answer.
  const price = usePriceImpactConsent(priceImpact);
  return (
    <SwapSheet {...props} title={translate('swap_check')} isIncomplete={price.isMissing}>
      <Facts>
        <Fact label={translate('swap_price')}>
          <ReversibleSwapRate {...props} />
        </Fact>
        <Fact label={translate('swap_fee_inside')}>{estimatedFee({ ...props, kind })}</Fact>
        <WithheldTax {...props} />
        {props.voucherCode && <CashbackFact amount={props.cashBackAmount ?? 0} />}
        <SlippageToleranceWarning
          estimatedDestinationAmount={left}
          {...{ slippageTolerancePercentage, destinationCoin }}
        />
      </Facts>
      {price.impact}
      <Reassurance>
        {translate('swap_keeps_coins', {
          percentage: slippageTolerancePercentage,
          coin: displayCurrency(sourceCoin),
        })}
      </Reassurance>
      {price.consent}
      {children}
    </SwapSheet>
  );
}
