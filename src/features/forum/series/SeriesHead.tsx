import { useEffect } from 'react';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { setOwnHead } from '@/platform/ownHead';
import type { ForumPost, PostSeries } from '../posts/records';

/** Tells search engines and link previews what a series is about, for as long as it is open. */
export function SeriesHead({ series, posts }: { series: PostSeries; posts: ForumPost[] }) {
  const description = posts
    .slice(0, 3)
    .map(({ title }) => title)
    .join(' · ');
  const { image_url: picture } = series;
  useEffect(() => {
    const image = picture.startsWith('/') ? `${COIN_CURRENCY_CONFIG.domain ?? ''}${picture}` : picture;
    setOwnHead([
      { meta: 'name', name: 'description', content: description },
      { meta: 'property', name: 'og:image', content: image },
    ]);
    return () => setOwnHead([]);
  }, [description, picture]);
  return null;
}
