import { call, put, select } from 'typed-redux-saga';
import type { ActionOf, RootState } from '@/core/store';
import { marketNow } from '../../../hooks/marketNow';
import { recalculateDestinationAmount } from '../../../rates';
import {
  type setSourceCoinFromDialog,
  setSwapFormSourceCoin,
  swapFormRequestCalcLimitSwapRateAction,
  validateSwapForm,
} from '../actions';
import { selectDestinations } from '../destinations';
import { selectQuoteInput } from '../quoteInput';
import { selectSwapFormState, selectSwapQuoteStatus } from '../selectors';
import { navigateWith } from './navigateWith';

/** Another pair or kind of order: the address and the device learn of it, and what stands in the fields is checked anew. */
export function* handleOtherChoice() {
  const { loaded } = yield* select(selectSwapFormState);
  if (!loaded) return; // the form is still being opened, and what was last done here must not be forgotten
  yield* call(navigateWith);
  yield* put(swapFormRequestCalcLimitSwapRateAction());
  yield* put(validateSwapForm());
}

/** What the form shows in a moment counts already: somebody who is quick must not lose their amount. */
function selectDestinationAmount(state: RootState) {
  const input = selectQuoteInput(state);
  const isOnItsWay = selectSwapQuoteStatus(state) === 'waiting' && input?.lastAmountInputName === 'sourceAmount';
  const { inputValues } =
    input && isOnItsWay ? recalculateDestinationAmount({ ...input, ...marketNow() }) : selectSwapFormState(state);
  return inputValues.destinationAmount ?? '';
}

/** Turns the pair round: what would have been got is now paid. */
export function* handleSwapCoin() {
  const { sourceCoin, destinationCoin } = yield* select(selectSwapFormState);
  if (!sourceCoin || !destinationCoin) return;
  const sourceAmount = yield* select(selectDestinationAmount);
  yield* call(navigateWith, {
    sourceCoin: destinationCoin,
    destinationCoin: sourceCoin,
    inputValues: { sourceAmount },
  });
  yield* put(swapFormRequestCalcLimitSwapRateAction());
  yield* put(validateSwapForm());
}

/** The destination stays when it can be reached from the new source; when it is the new source, the two change places. */
export function* handleSetSourceCoinFromDialog({ payload }: ActionOf<typeof setSourceCoinFromDialog>) {
  const { selectedCoin } = payload;
  const { sourceCoin, destinationCoin } = yield* select(selectSwapFormState);
  const reachable = yield* select(selectDestinations, selectedCoin);
  const next = () => {
    if (selectedCoin === destinationCoin) return sourceCoin ?? undefined;
    return destinationCoin && reachable.includes(destinationCoin) ? undefined : reachable[0];
  };
  yield* put(setSwapFormSourceCoin({ selectedCoin, destinationCoin: next() }));
}
