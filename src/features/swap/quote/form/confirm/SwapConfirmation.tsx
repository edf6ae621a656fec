/*
 * Takes the form as the user saw it, picks a dialog by `swapKind`, and dispatches the matching
 * create action once they confirm. Coins and amounts come from `seen`, so a change in the live
 * form does not alter what is placed. `outcome` supplies the callbacks that tidy up after the
 * answer: resetting the form, settling the voucher, and scrolling or reporting an error. The
 * dialogs close themselves through `onClose` right after handing over the order.
 */
import { useDispatch } from 'react-redux';
import { stayedHere } from '@/core/location/stayedHere';
import { getState } from '@/core/store';
import { noticeError } from '@/core/toast';
import { scrollIntoView } from '@/ui/base/scrollIntoView';
import { createSwap, createSwapAmm, createSwapAmmLimit, resetCreateSwapResult } from '../../create/actions';
import { distanceFromMarket, WORTH_TELLING } from '../../rates';
import { swapKind } from '../explain/swapKind';
import { useSwapCreateOpenOrdersRef } from '../screen/createScreen';
import { setSwapFormInputTouched, setSwapFormInputValues } from '../state/actions';
import type { SwapFormState } from '../state/records';
import { selectSwapFormState } from '../state/selectors';
import type { Callbacks } from './records';
import { SwapAmmConfirmDialog } from './SwapAmmConfirmDialog';
import { SwapAmmLimitConfirmDialog } from './SwapAmmLimitConfirmDialog';
import { SwapConfirmDialog } from './SwapConfirmDialog';
import { useVoucherOf } from './useVoucherOf';

interface Props {
  /** The form with its quote, as the user saw it when they asked for the last look. */
  seen: SwapFormState;
  onClose(): void;
}

/** Asks for the user's word in the way that fits the order, and places what they saw. */
export function SwapConfirmation({ seen, onClose }: Props) {
  const dispatch = useDispatch();
  const openOrders = useSwapCreateOpenOrdersRef();
  // `voucherCode` goes to the dialogs for display, while `usedCode` is what is sent with the pool
  // orders. The rest of the hook's result stays in `voucher`, for the callbacks.
  const { voucherCode, cashBackAmount, usedCode: voucher_code, ...voucher } = useVoucherOf(seen);
  const { inputValues, instantSwapRate = 0, slippageTolerance: slippageTolerancePercentage } = seen;
  const { sourceAmount = '', destinationAmount = '', limitPrice = '' } = inputValues;
  const { sourceCoin, destinationCoin } = seen;
  // Stands below the hooks, which have to run on each render, and narrows both coins to strings
  // for the code that follows.
  if (!sourceCoin || !destinationCoin) return null;

  /** What was typed goes once it is swapped, and not what somebody typed meanwhile. */
  const resetAmounts = () => {
    // Read from the store when the swap succeeds, because the values of this render may be old by
    // then.
    const now = selectSwapFormState(getState());
    // Only the field that was typed in last is compared, as the other one may follow the quote. If
    // 5 was swapped and the field now says 7, the 7 stays.
    if (now.inputValues[seen.lastAmountInputName] !== inputValues[seen.lastAmountInputName]) return;
    dispatch(setSwapFormInputValues({ sourceAmount: '', destinationAmount: '' }));
    dispatch(setSwapFormInputTouched({ sourceAmount: false, destinationAmount: false }));
  };
  /** Asked for as the order is sent. The form tells a refusal itself, as long as it is in sight. */
  const outcome = (): Required<Callbacks> => {
    // Has to be called at the moment of sending: it marks the place that the callbacks later
    // compare with. Calling `outcome` during render would mark it too early.
    const isStillHere = stayedHere();
    return {
      afterSuccess() {
        resetAmounts();
        voucher.afterSwap();
        if (isStillHere()) scrollIntoView(openOrders.current);
      },
      // The voucher is told of the refusal wherever the user is. Only when they have left is the
      // error raised here and the result reset; otherwise both are left for the form to deal with.
      afterFailure({ error }) {
        voucher.afterRefusal();
        if (isStillHere()) return;
        noticeError(error);
        dispatch(resetCreateSwapResult());
      },
    };
  };
  // The same figure as beside the field.
  const fromMarket = Math.abs(distanceFromMarket(limitPrice, seen.marketSwapRate ?? 0));
  // `badLimitPricePercentage` keeps its empty value when the price is not bad, and otherwise takes
  // the figure from `fromMarket`. The limit sheet relies on that empty value to skip its question.
  const swap = {
    ...seen,
    badLimitPricePercentage: seen.badLimitPricePercentage && fromMarket,
    isAtMarket: fromMarket < WORTH_TELLING,
    sourceCoin,
    destinationCoin,
    sourceAmount,
    destinationAmount,
    onClose,
  };
  // The fields that all three create actions share, taken from the seen form.
  const asked = { source_coin: sourceCoin, destination_coin: destinationCoin, source_amount: sourceAmount };

  switch (swapKind(seen)) {
    case 'amm':
      return (
        <SwapAmmConfirmDialog
          {...swap}
          {...{ voucherCode, cashBackAmount, slippageTolerancePercentage }}
          swapRate={instantSwapRate}
          createSwap={({ afterSuccess, ...order }) => {
            // Made once per confirmation, so the spread below and the wrapped `afterSuccess` share
            // the same callbacks.
            const own = outcome();
            dispatch(
              createSwapAmm({
                ...asked,
                estimated_destination_amount: order.estimatedDestinationAmount,
                estimated_swap_route: order.estimatedSwapRoute,
                estimated_price_impact: order.estimatedPriceImpact,
                slippage_tolerance: order.slippageTolerance,
                swap_route_info: order.swapRouteInfo,
                voucher_code,
                ...own,
                // Has to come after `...own`, or the spread would replace it. The form is reset
                // and the voucher settled first; then the dialog's own callback may move to the
                // order's page. In the reverse order, the stay check would run after that move.
                afterSuccess(created) {
                  own.afterSuccess(created);
                  afterSuccess?.(created);
                },
              }),
            );
          }}
        />
      );
    case 'ammLimit':
      return (
        <SwapAmmLimitConfirmDialog
          {...swap}
          {...{ voucherCode, cashBackAmount, limitPrice }}
          createSwap={() =>
            dispatch(
              createSwapAmmLimit({
                ...asked,
                limit_price: limitPrice,
                estimated_destination_amount: destinationAmount,
                voucher_code,
                ...outcome(),
              }),
            )
          }
        />
      );
    case 'instant':
      return (
        <SwapConfirmDialog
          {...swap}
          limitPrice={limitPrice}
          swapRate={instantSwapRate}
          slippageTolerancePercentage={slippageTolerancePercentage}
          createSwap={order =>
            dispatch(
              createSwap({
                ...asked,
                order_type: order.orderType,
                ...(order.limitPrice && { limit_price: order.limitPrice }),
                ...(order.slippageTolerance !== undefined && {
                  estimated_destination_amount: destinationAmount,
                  slippage_tolerance: order.slippageTolerance,
                }),
                ...outcome(),
              }),
            )
          }
        />
      );
  }
}
