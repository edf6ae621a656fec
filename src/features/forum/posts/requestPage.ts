import { call, race, take } from 'typed-redux-saga';
import { get } from '@/core/http';
import type { Action } from '@/core/store';
import type { PostsPage } from './records';

/** A page of a list; nothing when the list began anew meanwhile: what it was before is no longer wanted. */
export function* requestPage(path: string, query: Record<string, unknown>, beginsAnew: (action: Action) => boolean) {
  const { page } = yield* race({
    page: call(get<PostsPage>, path, query as Parameters<typeof get>[1]),
    anew: take(beginsAnew as (action: { type: string }) => boolean),
  });
  return page;
}
