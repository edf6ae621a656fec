import { useState } from 'react';
import { useServerEnv } from '@/core/env';
import { VImage } from '@/ui/classic/VImage';
import { useLgScreen } from '@/ui/kit/config/screens';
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
  const isWide = useLgScreen();
  if (!postPoster || !place) return null;
  return (
    <ExternalLink
      block={!isWide}
      variant="none"
      href={postPoster[`${place}_link`]}
      onClick={() => countClick({ place: 'post_poster', language })}
    >
      {/* On a wide screen it would be as high as the post's own picture. */}
      <VImage testID="post-poster-image" src={postPoster[`${place}_image_url`]} width={isWide ? 256 : undefined} />
    </ExternalLink>
  );
}
