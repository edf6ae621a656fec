/*
 * Turns each load action into a request and puts the list or the error message back as an action.
 * A newer load cancels the one still running.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import {
  loadFrequentlyAskedQuestions,
  loadFrequentlyAskedQuestionsError,
  loadFrequentlyAskedQuestionsSuccess,
} from './actions';
import type { QuestionRecord } from './records';

export function* watchFrequentlyAskedQuestions() {
  // An answer to the page before this one comes too late.
  yield* takeLatest(loadFrequentlyAskedQuestions, onLoadFrequentlyAskedQuestions);
}

/**
 * The success action does not say which page it is for, so this relies on `takeLatest`: a late
 * answer for an earlier page would otherwise be stored under the id of the newer one.
 */
function* onLoadFrequentlyAskedQuestions({ payload }: ActionOf<typeof loadFrequentlyAskedQuestions>) {
  const { pageId: page_id, lang, countryCode: country_code } = payload;
  try {
    const items = yield* call(get<QuestionRecord[]>, '/api/v1/frequently_asked_questions', {
      page_id,
      lang,
      country_code,
    });
    yield* put(loadFrequentlyAskedQuestionsSuccess(items));
  } catch (error) {
    // Catching here keeps the watcher alive after a failed request.
    yield* put(loadFrequentlyAskedQuestionsError({ error: failureOf(error).message }));
  }
}
