import { action } from '@/core/store/action';
import type { PostsPage } from '../posts/records';
import type { Matches, P2PMatchedCoin, ResultScreenName, SwapMatchedCoin } from './records';

const type = (name: string) => `vantorix/GlobalSearch/${name}`;

export const setGlobalSearchString = action<string>(type('SET_SEARCH_STRING'));

export const searchP2P = action<string>(type('SEARCH_P2P'));
export const searchP2PSuccess = action<Matches<P2PMatchedCoin>>(type('SEARCH_P2P_SUCCESS'));

export const searchSwap = action<string>(type('SEARCH_SWAP'));
export const searchSwapSuccess = action<Matches<SwapMatchedCoin>>(type('SEARCH_SWAP_SUCCESS'));
/** Asks for the price of one match, by its key. */
export const calculateSwapPrices = action<string>(type('CALCULATE_SWAP_PRICES'));
export const calculateSwapPricesSuccess = action<{ key: string } & Pick<SwapMatchedCoin, 'price' | 'oneDayChange'>>(
  type('CALCULATE_SWAP_PRICES_SUCCESS'),
);

export const searchForum = action<{ searchStr: string; pagingMd: { page?: number } }>(type('SEARCH_FORUM'));
export const searchForumSuccess = action<PostsPage>(type('SEARCH_FORUM_SUCCESS'));
export const searchForumError = action<{ message: string }>(type('SEARCH_FORUM_ERROR'));

/** Notes the screen that a search result opened, so that its header leads back to the search; an empty text forgets it. */
export const setSearchResultScreen = action<ResultScreenName | ''>(type('SET_SEARCH_RESULT_SCREEN'));
