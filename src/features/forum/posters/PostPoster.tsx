import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { VImage } from '@/ui/classic/VImage';
import { ExternalLink } from '@/ui/shared/ExternalLink';
import type { PostPosterRecord } from './records';

interface Props {
  postPoster: PostPosterRecord | null;
  countClick(click: { place: string; language: string }): void;
}

const PLACES = ['first', 'second', 'third'] as const;

function pickOne(posters: PostPosterRecord | null) {
  const linked = PLACES.filter(place => posters?.[`${place}_link`]);
  return linked[Math.floor(Math.random() * linked.length)];
}

/** One of the operator's pictures. */
export function PostPoster({ postPoster, countClick }: Props) {
  const language = useServerEnv('locale', '');
  // Once: it must not change under the reader's finger.
  const [place] = useState(() => pickOne(postPoster));
  if (!postPoster || !place) return null;
  return (
    <ExternalLink
      block
      variant="none"
      href={postPoster[`${place}_link`]}
      onClick={() => countClick({ place: 'post_poster', language })}
    >
      <VImage testID="post-poster-image" src={postPoster[`${place}_image_url`]} />
    </ExternalLink>
  );
}
