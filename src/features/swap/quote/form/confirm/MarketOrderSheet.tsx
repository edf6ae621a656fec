import { type ReactNode, useState } from 'react';
import { displayCurrency } from '@/core/amounts';
import { CashbackFact } from '@/features/rewards/vouchers';
import { translate } from '@/i18n';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { NormalizedSwapRoute } from '../../engines';
import { priceImpactBand } from '../../priceImpactBand';
import { ReversibleSwapRate } from '../../ReversibleSwapRate';
import { estimatedFee } from '../explain/estimatedFee';
import { PriceImpactV2 } from '../explain/PriceImpactV2';
import type { SwapKind } from '../explain/swapKind';
import { useAfterTax } from '../explain/withheldTax';
import { BadPriceConsent } from './BadPriceConsent';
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
  slippageTolerancePercentage: number;
  estimatedSwapRoute?: NormalizedSwapRoute | null;
  onConfirm(): void;
  children?: ReactNode;
}

/** The last look at a swap at the market's price. An amount that moves its price a lot is agreed to first. */
export function MarketOrderSheet({ kind, priceImpact, slippageTolerancePercentage, children, ...props }: Props) {
  const { sourceCoin, destinationCoin } = props;
  const { left } = useAfterTax(props);
  const [acceptsPrice, setAcceptsPrice] = useState(false);
  const band = priceImpactBand(priceImpact ?? 0);
  return (
    <SwapSheet {...props} title={translate('swap_check')} isIncomplete={band === 'high' && !acceptsPrice}>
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
      {priceImpact && band !== 'low' ? <PriceImpactV2 priceImpact={priceImpact} /> : null}
      <Reassurance>
        {translate('swap_keeps_coins', {
          percentage: slippageTolerancePercentage,
          coin: displayCurrency(sourceCoin),
        })}
      </Reassurance>
      {band === 'high' && <BadPriceConsent isGiven={acceptsPrice} onChange={setAcceptsPrice} />}
      {children}
    </SwapSheet>
  );
}
