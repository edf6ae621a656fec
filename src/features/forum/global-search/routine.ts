/*
 * Answers the actions of the global search: coins and swaps are found in the store, posts are
 * asked for over HTTP. Each result goes back to the slice as another action. When market data
 * arrives, the coin searches run again for the current text, without asking for the posts anew.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import { updateAmmPoolStates } from '@/core/market/actions';
import type { ActionOf, RootState } from '@/core/store';
import { fetchCoinListPopupDataSuccess } from '@/features/p2p/offers/coin-list/actions';
import { poolRate } from '@/features/swap/quote';
import { calculateMarketSwapRate } from '@/features/swap/quote/rates';
import type { PostsPage } from '../posts/records';
import * as actions from './actions';
import { findP2PCoins, findSwaps } from './findCoins';
import { selectGlobalSearchString, selectSwapMatchedCoin } from './slice';

const POSTS_A_PAGE = 10;

export function* watchGlobalSearch() {
  yield* takeEvery(actions.searchP2P, findInMarket);
  yield* takeEvery(actions.searchSwap, findInSwaps);
  yield* takeEvery(actions.calculateSwapPrices, priceSwap);
  // The answer to an earlier text comes too late.
  yield* takeLatest(actions.searchForum, findPosts);
  // Somebody may have typed before the market was there.
  yield* takeEvery([fetchCoinListPopupDataSuccess, updateAmmPoolStates], findCoinsAgain);
}

function* findInMarket({ payload: text }: ActionOf<typeof actions.searchP2P>) {
  yield* put(actions.searchP2PSuccess(yield* select(findP2PCoins, text)));
}

function* findInSwaps({ payload: text }: ActionOf<typeof actions.searchSwap>) {
  yield* put(actions.searchSwapSuccess(yield* select(findSwaps, text)));
}

function* findCoinsAgain() {
  // An empty text means that there is no search to repeat.
  const text = yield* select(selectGlobalSearchString);
  if (!text) return;
  yield* put(actions.searchP2P(text));
  // The swaps come out as NOT_PRICED again, so their rows can ask for prices from the new pools.
  yield* put(actions.searchSwap(text));
}

/** Through the pools, else in the order books. A pair without a price gets none: its row asks only once. */
function* priceSwap({ payload: key }: ActionOf<typeof actions.calculateSwapPrices>) {
  const match = yield* select(selectSwapMatchedCoin, key);
  // The list may have changed since the row asked, and then its key leads to nothing.
  if (!match) return;
  const pair = { sourceCoin: match.coin, destinationCoin: match.desCoin };
  const price = poolRate(pair) ?? calculateMarketSwapRate({ ...pair, lastAmountInputName: 'sourceAmount' });
  // A rate of 0 becomes undefined too, which replaces NOT_PRICED and ends the spinner with a dash.
  yield* put(actions.calculateSwapPricesSuccess({ key, price: price || undefined }));
}

/**
 * A newer search cancels this one wherever it waits, and that holds for another page of the same
 * text as well.
 */
function* findPosts({ payload }: ActionOf<typeof actions.searchForum>) {
  const { searchStr: query, pagingMd } = payload;
  try {
    const country_code = yield* select((state: RootState) => selectServerEnv(state, 'current_country'));
    const asked = { query, country_code, page: pagingMd.page ?? 1, per_page: POSTS_A_PAGE };
    yield* put(actions.searchForumSuccess(yield* call(get<PostsPage>, '/api/v1/posts/search', asked)));
  } catch (error) {
    // Caught here, a failure ends only this search, and the watcher stays ready for a retry.
    yield* put(actions.searchForumError(failureOf(error)));
  }
}
