import { useEffect } from 'react';
import { useServerEnv } from '@/core/env';
import { siteAddress } from '@/core/env/siteAddress';
import { useRouteLocation } from '@/navigation';
import { browserPage } from '@/platform/browserPage';
import { setOwnHead } from '@/platform/ownHead';
import type { WholePost } from '../../posts/records';
import { headTags } from './headTags';

/** Tells search engines and link previews about the post, for as long as it is read. */
export function PostHead({ post }: { post: WholePost }) {
  const country = useServerEnv('current_country', '');
  const isForeign = useServerEnv('locale') !== useServerEnv('native_locale');
  const { pathname } = useRouteLocation();
  useEffect(() => {
    setOwnHead(headTags(post, { address: browserPage.href(), site: siteAddress(), country, isForeign }));
    return () => setOwnHead([]);
  }, [post, country, isForeign, pathname]);
  return null;
}
