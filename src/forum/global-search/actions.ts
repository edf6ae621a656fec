import { action } from '@/core/store/action';
import type { ResultScreenName } from './records';

/** Notes the screen that a search result opened, so that its header leads back to the search; an empty text forgets it. */
export const setSearchResultScreen = action<ResultScreenName | ''>('vantorix/GlobalSearch/SET_SEARCH_RESULT_SCREEN');
