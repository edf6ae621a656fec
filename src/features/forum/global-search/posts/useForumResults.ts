/*
 * Gathers the state of the forum search from the store for the views that show posts, and lets
 * them start a search for the same text.
 */
import { useDispatch, useSelector } from 'react-redux';
import { searchForum } from '../actions';
import {
  selectForumSearchError,
  selectForumSearchInProgress,
  selectForumSearchMeta,
  selectForumSearchResults,
  selectGlobalSearchString,
} from '../slice';

/** The posts that were found, and the way to more of them. */
export function useForumResults() {
  const dispatch = useDispatch();
  const searchStr = useSelector(selectGlobalSearchString);
  return {
    searchStr,
    posts: useSelector(selectForumSearchResults),
    loading: useSelector(selectForumSearchInProgress),
    error: useSelector(selectForumSearchError),
    meta: useSelector(selectForumSearchMeta),
    // Without a page the routine asks for the first one, so an empty object starts anew.
    loadPosts: (pagingMd: { page?: number }) => void dispatch(searchForum({ searchStr, pagingMd })),
  };
}
