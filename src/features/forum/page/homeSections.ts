import type { PostGroup } from '../posts/records';

/** Posts about creative projects are written in two languages. */
export const hasArtuvoPosts = (locale: string | undefined) => locale === 'vi' || locale === 'en';

/** The groups of the start page: those above the series, and those below. */
export const homeGroups = (locale: string | undefined): [above: PostGroup[], below: PostGroup[]] => [
  ['news', 'discussion', 'game', 'knowledge'],
  ['blog', 'announcement', ...(hasArtuvoPosts(locale) ? ['artuvo' as const] : [])],
];

const counts: Partial<Record<PostGroup, number>> = { discussion: 5, game: 3 };

/** How many of a group's posts stand there. */
export const homeCount = (group: PostGroup) => counts[group] ?? 4;
