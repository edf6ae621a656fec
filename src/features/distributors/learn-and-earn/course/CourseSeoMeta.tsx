/*
 * Puts the course's title, description and image into the page's head while it is mounted, and
 * draws nothing itself.
 */
import { useEffect } from 'react';
import { browserPage } from '@/platform/browserPage';
import { setOwnHead } from '@/platform/ownHead';
import type { MlmCourse } from '../records';

type Told = Pick<MlmCourse, 'title' | 'description' | 'cover_image_url'>;

/** What a link to the course looks like where it is shared. */
export function CourseSeoMeta({ course: { title, description, cover_image_url } }: { course: Told }) {
  useEffect(() => {
    // A relative image address is resolved against the current page, and an absolute one stays as
    // it is.
    const image = new URL(cover_image_url, browserPage.href()).href;
    setOwnHead([
      { meta: 'property', name: 'og:title', content: title },
      { meta: 'property', name: 'og:description', content: description },
      { meta: 'property', name: 'og:image', content: image },
      { meta: 'name', name: 'twitter:image', content: image },
    ]);
    // Empties the entries at unmounting, and also before changed ones are set.
    return () => setOwnHead([]);
  }, [title, description, cover_image_url]);
  return null;
}
