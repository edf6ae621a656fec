/*
 * Defines the request for a page of coin articles and its two outcomes, articles or an error.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { CoinArticle } from './records';

const type = (name: string) => `vantorix/altcoin/article/${name}`;

/** Articles about one coin, or about "all" of them. */
export const fetchCoinArticleList = action<{ page?: number; coinCurrency?: string } | undefined>(
  type('FETCH_ALTCOIN_ARTICLE'),
);
/**
 * The coin travels with the articles, so whoever stores them knows what they are about without
 * recalling the request.
 */
export const fetchCoinArticleListSuccess = action<{ data: CoinArticle[]; meta: PagingMeta; coinCurrency: string }>(
  type('FETCH_ALTCOIN_ARTICLE_SUCCESS'),
);
export const fetchCoinArticleListError = action<{ error: ApiError }>(type('FETCH_ALTCOIN_ARTICLE_ERROR'));
