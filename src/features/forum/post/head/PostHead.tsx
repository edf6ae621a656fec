/*
 * Draws nothing itself; an effect writes the post's head tags and rewrites them when the post, the
 * language or the path changes.
 */
import { useEffect } from 'react';
import { useServerEnv } from '@/core/env';
import { siteAddress } from '@/core/env/siteAddress';
import { useRouteLocation } from '@/navigation';
import { lastingAddress } from '@/navigation/router/lastingAddress';
import { setOwnHead } from '@/platform/ownHead';
import type { WholePost } from '../../posts/records';
import { headTags } from './headTags';

/** Tells search engines and link previews about the post, for as long as it is read. */
export function PostHead({ post }: { post: WholePost }) {
  const language = useServerEnv('locale', 'en');
  const { pathname } = useRouteLocation();
  useEffect(() => {
    const site = siteAddress();
    const address = site + lastingAddress(pathname, language);
    setOwnHead(headTags(post, { address, site, market: lastingAddress('/btc', language) }));
    // React runs this before each rewrite as well as on leaving, so one post's tags don't linger
    // on the next page.
    return () => setOwnHead([]);
  }, [post, language, pathname]);
  return null;
}
