import { put, select, takeEvery } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import type { ActionOf, RootState } from '@/core/store';
import { action } from '@/core/store/action';
import { loadPinnedPosts } from '../pinned';
import { loadPosts } from '../posts';
import { loadPostSeriesList } from '../series';
import { homeCount, homeGroups } from './homeSections';

/** Somebody pulled down the forum's start page. */
export const refreshForum = action<{ refreshingScreen: string }>('vantorix/forum/REFRESH_FORUM');

export function* watchForumRefresh() {
  yield* takeEvery(refreshForum, refresh);
}

function* refresh({ payload: { refreshingScreen } }: ActionOf<typeof refreshForum>) {
  const locale = yield* select((state: RootState) => selectServerEnv(state, 'locale'));
  yield* put(loadPinnedPosts());
  yield* put(loadPostSeriesList());
  for (const group of homeGroups(locale).flat()) {
    const list = { group, perPage: homeCount(group), isTabAll: true, initial: true };
    // The news stand first: when they are there, the reader has what they asked for.
    yield* put(loadPosts(group === 'news' ? { ...list, refreshingScreen } : list));
  }
}
