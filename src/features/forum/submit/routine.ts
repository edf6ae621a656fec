/*
 * Posts a submitted article and reports the outcome three ways: an action for the slice, a notice
 * for the user and the callback for the form.
 */
import { put, select, takeLeading } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, postOnce } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { submitPost, submitPostError, submitPostSuccess } from './actions';

/** A second press sends no second article. */
export function* watchSubmitPost() {
  // takeLeading drops submits that arrive while send is running. Once it has ended, well or badly,
  // the next one is taken.
  yield* takeLeading(submitPost, send);
}

function* send({ payload: { countryCode, callback, ...article } }: ActionOf<typeof submitPost>) {
  try {
    // Used only when the action names no country.
    const here = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const answer = yield* postOnce('/api/v1/posts/submit', { country_code: countryCode ?? here, ...article });
    yield* put(submitPostSuccess());
    noticeSuccess(translate('submit_post_success'));
    callback?.(true, answer);
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(submitPostError({ error }));
    noticeError(error.message);
    callback?.(false, error);
  }
}
