import { call, put } from 'typed-redux-saga';
import { siteAddress } from '@/core/env/siteAddress';
import { stateGo } from '@/core/location/actions';
import { matchAddress, NOT_FOUND } from '@/navigation';
import { getOwnHosts } from '@/navigation/ownHosts';
import { openURL } from '@/platform/openURL';
import { isWeb } from '@/platform/target';
import type { WholePost } from '../posts/records';
import { movedTo } from './movedTo';

/** Leads to where a post has moved. On the website the page's head does it, which search engines understand. */
export function* followMovedPost(post: WholePost) {
  const target = isWeb ? undefined : movedTo(post, siteAddress());
  if (!target) return;
  const isOurs = (yield* call(getOwnHosts)).includes(target.host);
  const { type, payload, meta } = matchAddress(target.pathname + target.search);
  if (isOurs && type !== NOT_FOUND)
    // The post that is left gives way: going back would lead here again.
    yield* put(stateGo({ type, payload: { ...payload, redirect: true }, query: meta.query }));
  else yield* call(openURL, target.href);
}
