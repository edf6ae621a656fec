import type { HeadTag } from '@/platform/ownHeadRecord';
import type { GamehubItem } from '../records';

/** What a link to the game looks like where it is shared. */
export function shareTags({ path, title, description, cover_image_url: picture }: Partial<GamehubItem>): HeadTag[] {
  const said = { 'og:url': path, 'og:title': title, 'og:description': description, 'og:image': picture };
  const tags = Object.entries(said).map(([name, content = '']): HeadTag => ({ meta: 'property', name, content }));
  return title ? [...tags, { meta: 'name', name: 'twitter:image', content: picture ?? '' }] : [];
}
