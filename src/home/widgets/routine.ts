/*
 * Fetches the product widgets for the user's country and language whenever
 * `fetchProductWidget.request` is dispatched. The outcome goes to the store as a success or an
 * error.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import { fetchProductWidget } from './actions';
import type { ProductWidgetData } from './records';

export function* watchProductWidget() {
  // The action itself carries nothing that `load` needs: country and language are read from the
  // store at that moment.
  yield* takeEvery(fetchProductWidget.request, load);
}

function* load() {
  try {
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'country'));
    const language = yield* select((state: RootState) => selectServerEnv(state, 'locale'));
    const data = yield* call(get<ProductWidgetData>, '/api/v1/product_widgets', { country_code, language });
    yield* put(fetchProductWidget.requestSuccess({ data }));
  } catch (error) {
    // One failure serves both the store and the notice, so the two tell the same message.
    const failure = failureOf(error);
    yield* put(fetchProductWidget.requestError({ error: failure }));
    noticeError(failure.message);
  }
}
