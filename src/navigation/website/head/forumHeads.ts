import { getPostGroupByAlias } from '@/core/env/postGroups';
import type { HeadTexts, StateParams } from '@/core/location/records';
import type { RouteState } from '../../routes';
import { postRobots } from './postRobots';
import { areaImage } from './searchTexts';

/** These areas show one group of posts, whatever name stands behind them. */
const areas: Record<string, string> = { news: 'news', learn: 'knowledge' };

const groupKey = ({ mode, alias }: StateParams) =>
  areas[String(mode)] ?? getPostGroupByAlias(alias as string | undefined).replaceAll('-', '_');

/** A post is one page, also at an address of the older form. */
const post: HeadTexts = {
  robots: postRobots,
  description: 'cano_desc_root_postDetails',
  dynamicCanonical: ({ country, id, canonical }) => `/forum/${country}/${id}-${encodeURIComponent(String(canonical))}`,
};

/** What search engines and link previews are told about what people read in the forum. */
export const forumHeads: Partial<Record<RouteState, HeadTexts>> = {
  'root.postDetails': post,
  'root.postDetailsLegacy': post,
  'root.forum': {
    seoTitle: (translate, place) => translate(`cano_title_forum_${groupKey(place)}`),
    description: (translate, place) => translate(`cano_desc_forum_${groupKey(place)}`),
    image: place => areaImage(groupKey(place) === 'knowledge' ? 'learn' : 'forum'),
    // The start page stands at every name that no group has.
    dynamicCanonical: ({ mode, country, alias }) =>
      `/${mode}/${country}${String(mode) in areas || groupKey({ alias }) === 'all' ? '' : `/${alias}`}`,
    hasPages: place => groupKey(place) !== 'all',
  },
  'root.author': {
    seoTitle: (_, { author }) => `${author} · Vantorix`,
    dynamicCanonical: ({ country, author }) =>
      `/forum/${country}/author/${encodeURIComponent(String(author).toLowerCase())}`,
    hasPages: () => true,
  },
  'root.seriesDetails': {
    robots: 'index',
    dynamicCanonical: ({ id, canonical }) => `/forum/series/${id}-${canonical}`,
  },
};
