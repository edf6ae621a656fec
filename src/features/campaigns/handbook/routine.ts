/*
 * Sends the request for the handbook and opens the handbook once the server agrees. A refusal in
 * the answer and a failed request end alike, in requestFailure and a notice.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import { openURL } from '@/platform/openURL';
import { settings } from '@/platform/settings';
import { downloadCryptoHandbook } from './actions';
import type { HandbookAnswer } from './records';

export function* watchHandbook() {
  yield* takeLatest(downloadCryptoHandbook.request, download);
}

function* download({ payload }: ActionOf<typeof downloadCryptoHandbook.request>) {
  try {
    const answer = yield* call(post<HandbookAnswer>, '/api/v1/marketing_giveaways/other_info', payload);
    // Only the status "error" refuses; an empty object or no answer at all counts as success.
    if (answer?.status === 'error') yield* refuse(answer.message || translate('other_error'));
    else {
      // Success comes before the opening, so the form can offer its link even where the browser
      // blocks the window.
      yield* put(downloadCryptoHandbook.requestSuccess());
      yield* call(openURL, settings.HANDBOOK_URL);
    }
  } catch (error) {
    yield* refuse(failureOf(error).message);
  }
}

function* refuse(message: string) {
  yield* put(downloadCryptoHandbook.requestFailure(message));
  noticeError(message);
}
