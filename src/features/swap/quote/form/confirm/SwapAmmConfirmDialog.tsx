/*
 * Wraps `MarketOrderSheet` for pool swaps and turns the confirmed props into an `AmmSwap` for the
 * parent. Confirming hands over the swap, logs an event and closes, in that order, without waiting
 * for the result. The callback sent along may later open the order's page. That depends on the
 * checkbox, whose last value is kept outside the component for the next dialog.
 */
import { useState } from 'react';
import { type Amount, divide, withPrecision } from '@/core/amounts';
import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/location';
import { stayedHere } from '@/core/location/stayedHere';
import { translate } from '@/i18n';
import { CheckBox } from '@/ui/kit/CheckBox';
import type { NormalizedSwapRoute, SwapRouteInfo } from '../../engines';
import { priceImpactBand } from '../../priceImpactBand';
import { formattedPriceImpactPercentage } from '../../priceImpactText';
import { MarketOrderSheet } from './MarketOrderSheet';
import type { Callbacks, SwapConfirmProps } from './records';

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

/** As it was chosen last: who swaps often wants to stay on the form. */
let wantsOrder = true;

const ORDER_PAGE = 'root.swapAmmDetails';

/** The last look at a swap through the pools, at their price. */
export function SwapAmmConfirmDialog({ createSwap, priceImpact, slippageTolerancePercentage, ...props }: Props) {
  const { sourceCoin, sourceAmount, destinationCoin, destinationAmount, onClose } = props;
  const { estimatedSwapRoute, swapRouteInfo } = props;
  const stateGo = useStateGo();
  // Starts from the module's value, so the choice outlives this dialog but not a reload of the
  // app.
  const [opensOrder, setOpensOrder] = useState(wantsOrder);

  const confirm = () => {
    // The same coin on both sides sends nothing, logs nothing and leaves the dialog open.
    if (destinationCoin === sourceCoin) return;
    // Taken before the swap is handed over, so that the later check compares with the place where
    // the user confirmed.
    const isStillHere = stayedHere();
    createSwap({
      ...{ sourceCoin, sourceAmount, destinationCoin, estimatedSwapRoute, swapRouteInfo },
      estimatedDestinationAmount: destinationAmount,
      estimatedPriceImpact: priceImpact,
      slippageTolerance: withPrecision(divide(slippageTolerancePercentage, 100), 10),
      // Runs once the swap is created. It uses the checkbox as it stood at confirmation, and
      // somebody who has moved on is not pulled to the order's page.
      afterSuccess({ swapRef }) {
        if (opensOrder && isStillHere()) stateGo({ type: ORDER_PAGE, payload: { ref: swapRef } });
      },
    });
    // A null, undefined or zero impact is logged as it is, not formatted; for the warning flag, an
    // absent impact counts as 0.
    sendEventLog('swap_confirm_swap', {
      source_amount: sourceAmount,
      destination_amount: destinationAmount,
      price_impact_percentage: priceImpact ? formattedPriceImpactPercentage(priceImpact) : priceImpact,
      has_price_impact_warning: priceImpactBand(priceImpact ?? 0) !== 'low',
      coin_pair: `${sourceCoin}_${destinationCoin}`,
    });
    onClose();
  };

  return (
    <MarketOrderSheet {...props} {...{ priceImpact, slippageTolerancePercentage }} kind="amm" onConfirm={confirm}>
      <CheckBox
        testID="show-order"
        checked={opensOrder}
        title={translate('swap_show_order')}
        onPress={() => {
          // Both copies change together: the module's value for the next dialog, the state to
          // redraw this one.
          wantsOrder = !opensOrder;
          setOpensOrder(wantsOrder);
        }}
      />
    </MarketOrderSheet>
  );
}
