/*
 * Decides what the form shows when it opens, from the address, from what the device kept, and from
 * the settings. The pair and order type are stored first, because the digits of the source amount
 * depend on the coin; amounts and their touched marks follow. Only then is the form marked as
 * loaded, and until that moment handleOtherChoice does nothing.
 */
import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { selectServerEnv } from '@/core/env';
import { selectDocCountry, selectUserId } from '@/core/session';
import type { ActionOf, RootState } from '@/core/store';
import { isDeepEqual } from '@/ui/shared';
import { regenerateDestinationCoinIfConflict } from '../../../swapLinks';
import {
  type initSwapFormStatus,
  setSwapFormCountry,
  setSwapFormInputTouched,
  setSwapFormInputValues,
  setSwapFormLastAmountInputName,
  setSwapFormLoaded,
  setSwapFormStatus,
} from '../actions';
import { getCurrentSwapPageStateToLocalStorage, saveCurrentSwapPageStateToLocalStorage } from '../keptPageState';
import { inDigitsOf } from '../merging';
import { calculateSwapStatusFromParams, isSwapUrlParamsEmpty } from '../pageParams';
import type { SwapPageState } from '../records';
import { selectSwapFormState } from '../selectors';
import { navigateWith } from './navigateWith';

/** An amount in an address comes from outside: what is no number, or less than nothing, is none. */
function amountIn(value: unknown) {
  const amount = exactly(value as Amount);
  return amount?.gte(0) ? amount.toFixed() : '';
}

/** What was last done on this device. The next user finds the pair, but no amount of somebody else. */
function* lastTime(): SagaGenerator<SwapPageState> {
  // The user's id is taken out and never reaches the form; it only decides whether the kept
  // amounts may come along.
  const { userId, inputValues, ...page } = (yield* call(getCurrentSwapPageStateToLocalStorage)) ?? {};
  return inputValues && userId === (yield* select(selectUserId)) ? { ...page, inputValues } : page;
}

/** What the address says counts; without a word of it, what was last done here. */
export function* handleInitSwapFormStatus({ payload }: ActionOf<typeof initSwapFormStatus>) {
  const { params } = payload;
  const isLimitOffered = yield* select((state: RootState) => selectServerEnv(state, 'limit_order_published'));
  const offered = (status: SwapPageState) => (isLimitOffered ? status : { ...status, orderType: 'market' as const });

  const asked = offered(calculateSwapStatusFromParams(payload));
  // Kept values win over those of the address here, key by key. The order type is checked again,
  // because the device may have kept "limit" from a time when it was offered.
  const last = offered({ ...asked, ...(yield* call(lastTime)) });
  if (last.destinationCoin && last.sourceCoin === last.destinationCoin) {
    const { sourceCoin } = yield* select(selectSwapFormState);
    // The destination stays and the source gives way: with btc kept on both sides the form opens
    // with usdt to btc.
    last.sourceCoin = regenerateDestinationCoinIfConflict(last.destinationCoin, sourceCoin ?? 'btc');
  }
  // With nothing kept, both are equal and the address need not change. Otherwise navigateWith also
  // writes the restored pair into it.
  if (isSwapUrlParamsEmpty(payload) && !isDeepEqual(last, asked)) {
    yield* call(navigateWith, last);
  } else {
    const { backPage: _, ...page } = asked;
    yield* put(setSwapFormStatus(asked));
    yield* call(saveCurrentSwapPageStateToLocalStorage, page);
  }

  // Read again, since the status stored above may have changed the coin. For btc, 0.123456789
  // becomes 0.12345678.
  const { sourceCoin } = yield* select(selectSwapFormState);
  const sourceAmount = inDigitsOf(sourceCoin, amountIn(params.sourceAmount));
  const limitPrice = amountIn(params.limitPrice);
  yield* put(setSwapFormInputTouched({ sourceAmount: Boolean(sourceAmount), limitPrice: Boolean(limitPrice) }));
  // Only amounts that were found are put; an empty text would wipe an amount just restored from
  // the device.
  yield* put(setSwapFormInputValues({ ...(sourceAmount && { sourceAmount }), ...(limitPrice && { limitPrice }) }));
  if (sourceAmount) yield* put(setSwapFormLastAmountInputName('sourceAmount'));
  yield* put(setSwapFormLoaded(true));
  yield* put(setSwapFormCountry((yield* select(selectDocCountry)) || params.country || null));
}
