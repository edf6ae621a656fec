import { call, put, select } from 'typed-redux-saga';
import { selectStateParams } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { selectUserId } from '@/core/session';
import { isNativeApp } from '@/platform/target';
import { generateSwapUrlQuery } from '../../../swapLinks';
import { setSwapFormStatus } from '../actions';
import { saveCurrentSwapPageStateToLocalStorage } from '../keptPageState';
import type { SwapPageState } from '../records';
import { selectSwapFormState } from '../selectors';

/** Changes the form, and with it what the device remembers and what the page's address says. */
export function* navigateWith(changes: SwapPageState = {}) {
  yield* put(setSwapFormStatus(changes));
  const { sourceCoin, destinationCoin, orderType, tabStatus, backPage } = yield* select(selectSwapFormState);
  const userId = yield* select(selectUserId);
  const page = { sourceCoin, destinationCoin, orderType, tabStatus, backPage, ...changes, userId };
  yield* call(saveCurrentSwapPageStateToLocalStorage, page);

  // Other pages hold a small form of their own, whose address says nothing about it.
  const { mode } = yield* select(selectStateParams);
  if (isNativeApp || mode !== 'swap') return;
  const { currency: _, destinationCurrency: __, ...query } = generateSwapUrlQuery(page);
  yield* put(
    stateGo({
      type: 'root.swapForm',
      payload: {
        mode: 'swap',
        ...{ noScrollTop: true, redirect: true, skipReloadRoutine: true },
        ...{ currency: sourceCoin, destinationCurrency: destinationCoin },
      },
      query,
    }),
  );
}
