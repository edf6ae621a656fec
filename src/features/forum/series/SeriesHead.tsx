import { useEffect } from 'react';
import { siteAddress } from '@/core/env/siteAddress';
import { setOwnHead } from '@/platform/ownHead';
import type { ForumPost, PostSeries } from '../posts/records';
import { aboutSeries } from './aboutSeries';

/** Tells search engines and link previews what a series is about, for as long as it is open. */
export function SeriesHead({ series, posts }: { series: PostSeries; posts: ForumPost[] }) {
  const { description, image } = aboutSeries(series, posts, siteAddress());
  useEffect(() => {
    setOwnHead([
      { meta: 'name', name: 'description', content: description },
      { meta: 'property', name: 'og:image', content: image },
    ]);
    return () => setOwnHead([]);
  }, [description, image]);
  return null;
}
