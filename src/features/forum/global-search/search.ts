import { searchForum, searchP2P, searchSwap, setGlobalSearchString } from './actions';

/** One letter says too little. */
export const isSearchable = (text: string) => text.trim().length > 1;

/** What to put to find a text anew, everywhere at the same time. */
export const findAgain = (text: string) =>
  isSearchable(text) ? [searchP2P(text), searchSwap(text), searchForum({ searchStr: text, pagingMd: {} })] : [];

/** What to put when somebody looks for something else. */
export const searchFor = (text: string) => [setGlobalSearchString(text), ...findAgain(text)];
