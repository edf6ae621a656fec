/*
 * Turns a submit action into one POST and reports to the slice how it ended.
 */
import { call, put, takeLeading } from 'typed-redux-saga';
import { failureOf, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { submitRequest, submitRequestError, submitRequestSuccess } from './actions';

export function* watchChatRequest() {
  // However often the button is pressed, the support team reads one message.
  yield* takeLeading(submitRequest, onSubmitRequest);
}

function* onSubmitRequest({ payload }: ActionOf<typeof submitRequest>) {
  // Caught here, a failure ends this attempt only. Uncaught, it would end the watcher too, and
  // later submits would go unheard.
  try {
    yield* call(post, '/api/v1/chat_requests', payload);
    yield* put(submitRequestSuccess());
  } catch (error) {
    yield* put(submitRequestError({ errorMessage: failureOf(error).message }));
  }
}
