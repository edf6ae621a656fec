/*
 * Ties the form's actions to the sagas that answer them. A new pair or order type runs through
 * handleOtherChoice, which itself puts the request for a limit price and the validation, so one
 * dispatched action can pass several of these watchers. Typed values go straight to validation,
 * and calculated ones go to handleQuote first. Opening uses takeLatest, so a second opening
 * cancels one that is still reading from the device.
 */
import { takeEvery, takeLatest } from 'typed-redux-saga';
import * as actions from './actions';
import { handleOtherChoice, handleSetSourceCoinFromDialog, handleSwapCoin } from './routines/coins';
import { handleUpdateLimitSwapRate } from './routines/limitPrice';
import { handleAddUpMirvalo } from './routines/mirvalo';
import { handleInitSwapFormStatus } from './routines/opening';
import { handleValidateSettingSlippageTolerance } from './routines/slippage';
import { handleQuote, handleValidateSwapForm } from './routines/validation';

export function* watchSwapForm() {
  yield* takeLatest(actions.initSwapFormStatus, handleInitSwapFormStatus);
  yield* takeEvery(actions.setSwapFormSourceCoin, handleOtherChoice);
  yield* takeEvery(actions.setSwapFormDestinationCoin, handleOtherChoice);
  yield* takeEvery(actions.setSwapFormOrderType, handleOtherChoice);
  yield* takeEvery(actions.setSourceCoinFromDialog, handleSetSourceCoinFromDialog);
  yield* takeEvery(actions.swapFormRequestCalcLimitSwapRateAction, handleUpdateLimitSwapRate);
  yield* takeEvery(actions.validateSwapForm, handleValidateSwapForm);
  yield* takeEvery(actions.setSwapFormInputValues, handleValidateSwapForm);
  // This cannot run in a circle: handleQuote may ask for a validation, but validation only stores
  // errors, which nobody here listens to.
  yield* takeEvery(actions.setSwapFormCalculatedData, handleQuote);
  yield* takeEvery(actions.swapFormRequestSwapCoinAction, handleSwapCoin);
  yield* takeEvery(actions.validateSlippageTolerance, handleValidateSettingSlippageTolerance);
  // What is cleared must not come back a moment later.
  yield* takeLatest([actions.addUpMirvalo, actions.clearMirvalo], action =>
    action.type === actions.addUpMirvalo.type ? handleAddUpMirvalo(action as never) : undefined,
  );
}
