/*
 * Shows a pool swap for a last confirmation and, on yes, hands its values to createSwap, logs the
 * event and closes. The price impact steers the sheet: a high one leaves it incomplete until the
 * user gives consent, one outside the low band is spelled out, and the number goes along into the
 * order and the log. Whether the order's page opens after success depends on a checkbox, as it
 * stood at the confirmation.
 */
import { useState } from 'react';
import { type Amount, displayCurrency, divide, withPrecision } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { CheckBox } from '@/ui/kit/CheckBox';
import { Fact, Facts } from '@/ui/shared/Facts';
import type { NormalizedSwapRoute, SwapRouteInfo } from '../../engines';
import { priceImpactBand } from '../../priceImpactBand';
import { formattedPriceImpactPercentage } from '../../priceImpactText';
import { ReversibleSwapRate } from '../../ReversibleSwapRate';
import { estimatedFee } from '../explain/estimatedFee';
import { PriceImpactV2 } from '../explain/PriceImpactV2';
import { BadPriceConsent } from './BadPriceConsent';
import { Reassurance } from './Reassurance';
import type { Callbacks, SwapConfirmProps } from './records';
import { SlippageToleranceWarning } from './SlippageToleranceWarning';
import { SwapSheet } from './SwapSheet';

/** A swap through the pools as it was confirmed. */
export interface AmmSwap extends Callbacks {
  sourceCoin: string;
  sourceAmount: Amount;
  destinationCoin: string;
  estimatedDestinationAmount: Amount;
  estimatedSwapRoute?: NormalizedSwapRoute | null;
  estimatedPriceImpact?: number | null;
  /** A fraction. */
  slippageTolerance: number;
  swapRouteInfo?: SwapRouteInfo;
}

interface Props extends SwapConfirmProps {
  priceImpact?: number | null;
  swapRate: number;
  slippageTolerancePercentage: number;
  estimatedSwapRoute?: NormalizedSwapRoute | null;
  swapRouteInfo?: SwapRouteInfo;
  createSwap(swap: AmmSwap): void;
}

const ORDER_PAGE = 'root.swapAmmDetails';

/** The last look at a swap through the pools, at their price. */
export function SwapAmmConfirmDialog({ createSwap, priceImpact, slippageTolerancePercentage, ...props }: Props) {
  const { sourceCoin, sourceAmount, destinationCoin, destinationAmount, onClose } = props;
  const { estimatedSwapRoute, swapRouteInfo } = props;
  const stateGo = useStateGo();
  // Starts ticked only where the order page is built; elsewhere the checkbox isn't drawn and this
  // stays false, so nothing navigates.
  const [opensOrder, setOpensOrder] = useState(isBuilt(ORDER_PAGE));
  const [acceptsPrice, setAcceptsPrice] = useState(false);
  // A missing impact or one of 0 never asks for consent, whatever its band would be.
  const hasBadPrice = Boolean(priceImpact) && priceImpactBand(priceImpact ?? 0) === 'high';

  const confirm = () => {
    // The same coin on both sides creates nothing and leaves the sheet open.
    if (destinationCoin === sourceCoin) return;
    // The tolerance comes in as a percentage and leaves as a fraction: 0.5 is divided by 100 and
    // becomes 0.005. The estimates go along as this sheet got them.
    createSwap({
      ...{ sourceCoin, sourceAmount, destinationCoin, estimatedSwapRoute, swapRouteInfo },
      estimatedDestinationAmount: destinationAmount,
      estimatedPriceImpact: priceImpact,
      slippageTolerance: withPrecision(divide(slippageTolerancePercentage, 100), 10),
      // Holds opensOrder as it was at the moment of confirming, so it doesn't need the sheet to be
      // open still when the swapRef arrives.
      afterSuccess({ swapRef }) {
        if (opensOrder) stateGo({ type: ORDER_PAGE, payload: { ref: swapRef } });
      },
    });
    // An impact of 0 or null is logged as it is, any other as formatted text. The warning flag is
    // true for every band but 'low', so a 'high' impact counts too.
    sendEventLog('swap_confirm_swap', {
      source_amount: sourceAmount,
      destination_amount: destinationAmount,
      price_impact_percentage: priceImpact ? formattedPriceImpactPercentage(priceImpact) : priceImpact,
      has_price_impact_warning: priceImpactBand(priceImpact ?? 0) !== 'low',
      coin_pair: `${sourceCoin}_${destinationCoin}`,
    });
    // Closes as soon as createSwap has returned, without waiting for afterSuccess.
    onClose();
  };

  return (
    <SwapSheet
      {...props}
      title={translate('swap_check')}
      isIncomplete={hasBadPrice && !acceptsPrice}
      onConfirm={confirm}
    >
      <Facts>
        <Fact label={translate('swap_price')}>
          <ReversibleSwapRate {...props} />
        </Fact>
        <Fact label={translate('swap_fee_inside')}>{estimatedFee({ ...props, kind: 'amm' })}</Fact>
        <SlippageToleranceWarning
          estimatedDestinationAmount={destinationAmount}
          {...{ slippageTolerancePercentage, destinationCoin }}
        />
      </Facts>
      {priceImpact && priceImpactBand(priceImpact) !== 'low' ? <PriceImpactV2 priceImpact={priceImpact} /> : null}
      <Reassurance>
        {translate('swap_keeps_coins', {
          percentage: slippageTolerancePercentage,
          coin: displayCurrency(sourceCoin),
        })}
      </Reassurance>
      {hasBadPrice && <BadPriceConsent isGiven={acceptsPrice} onChange={setAcceptsPrice} />}
      {isBuilt(ORDER_PAGE) && (
        <CheckBox
          testID="show-order"
          checked={opensOrder}
          title={translate('swap_show_order')}
          onPress={() => setOpensOrder(!opensOrder)}
        />
      )}
    </SwapSheet>
  );
}
