/*
 * Loads the coin articles. A fetch action becomes one request, and its outcome goes back to the
 * slice as a success or an error action.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import type { ActionOf, RootState } from '@/core/store';
import { fetchCoinArticleList, fetchCoinArticleListError, fetchCoinArticleListSuccess } from './actions';
import type { CoinArticlePage } from './records';

export function* watchCoinArticles() {
  yield* takeLatest(fetchCoinArticleList, load);
}

function* load({ payload }: ActionOf<typeof fetchCoinArticleList>) {
  const language = yield* select((state: RootState) => selectServerEnv(state, 'locale'));
  // The payload overrides the page and the coin but not the language, which comes last: `{ page: 2
  // }` asks for page 2 of 'all'.
  const query = { page: 1, coinCurrency: 'all', ...payload, language };
  try {
    const { coin_articles: data, meta } = yield* call(get<CoinArticlePage>, '/api/v1/coin_articles', query);
    yield* put(fetchCoinArticleListSuccess({ data, meta, coinCurrency: query.coinCurrency }));
  } catch (caught) {
    const error = failureOf(caught);
    yield* put(fetchCoinArticleListError({ error }));
  }
}
