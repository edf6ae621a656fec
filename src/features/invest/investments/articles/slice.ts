/*
 * Holds the articles on show and the state of their loading. A fetch leaves the old articles in
 * place until its outcome is known.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { fetchCoinArticleList, fetchCoinArticleListError, fetchCoinArticleListSuccess } from './actions';
import type { CoinArticle } from './records';

export const coinArticlesSlice = defineSlice({
  key: 'coinArticles',
  initial: {
    /** The coin that the shown articles are about. */
    coinCurrency: 'all',
    coinArticles: [] as CoinArticle[],
    loading: false,
    error: null as string | null,
    meta: null as PagingMeta | null,
  },
  on: on => {
    on(fetchCoinArticleList, state => ({ ...state, loading: true, error: null }));
    // The coin comes with the answer, not with the fetch, so it never names a coin whose articles
    // have not arrived yet.
    on(fetchCoinArticleListSuccess, (state, { data, meta, coinCurrency }) => ({
      ...state,
      ...{ loading: false, error: null, coinArticles: data, meta, coinCurrency },
    }));
    on(fetchCoinArticleListError, (state, { error }) => ({
      ...state,
      ...{ loading: false, error: error.message, coinArticles: [], meta: null },
    }));
  },
});
