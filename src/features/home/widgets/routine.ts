/*
 * Answers each request action with a call to the server and puts the result into the store as
 * success or error.
 */
import { put, takeEvery } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { noticeError } from '@/core/toast';
import { askOperator } from '../askOperator';
import { fetchProductWidget } from './actions';
import type { ProductWidgetData } from './records';

export function* watchProductWidget() {
  yield* takeEvery(fetchProductWidget.request, load);
}

/**
 * Catching here keeps a failed call from ending the watcher, so a later request is still served.
 * The failure is both stored and shown.
 */
function* load() {
  try {
    const data = yield* askOperator<ProductWidgetData>('/api/v1/product_widgets');
    yield* put(fetchProductWidget.requestSuccess({ data }));
  } catch (error) {
    const failure = failureOf(error);
    yield* put(fetchProductWidget.requestError({ error: failure }));
    noticeError(failure.message);
  }
}
