/*
 * Turns the groups related to the current one into menu items. The current group picks a family,
 * the full group list is narrowed to that family, and the flag and the locale can then drop single
 * groups. Each remaining group becomes an item that carries one route target, both as its link and
 * as the argument handed to the select callback.
 */
import type { ReactNode } from 'react';
import type { RouteAction } from '@/core/location/records';
import { IconWithText } from '@/ui/classic/IconWithText';
import { FORUM_POST_GROUPS, getPostGroupToParams, groupLabel } from '../posts';
import type { PostGroup } from '../posts/records';
import { hasArtuvoPosts } from './homeSections';

interface GroupItem {
  name: string;
  value: PostGroup;
  /** With its icon, where that was asked for. */
  label: ReactNode;
  to: RouteAction;
  onClick(): void;
}

interface Options {
  forumFendaraEnabled?: boolean;
  locale?: string;
}

const icons: Partial<Record<PostGroup, string>> = {
  news: 'newspaper',
  knowledge: 'light-bulb',
  blog: 'layout',
  announcement: 'ads',
  discussion: 'comment',
  game: 'bricks',
  fendara: 'layout',
  artuvo: 'artuvo',
  'go-spin-to-win': 'spin-wheel',
};

/** Two families of groups: what the operator writes for newcomers, and everything else. */
const families = (country: string | undefined): PostGroup[][] => [
  ['news', 'knowledge'],
  [
    'blog',
    'announcement',
    'discussion',
    'game',
    'fendara',
    'artuvo',
    ...(country === 'za' ? ['go-spin-to-win' as const] : []),
  ],
];

/** The groups that a reader of this one is offered. */
export function groupItems(
  currentGroup: string,
  onSelect: (to: RouteAction) => void,
  withIcons: boolean,
  { forumFendaraEnabled, locale }: Options,
  country?: string,
): GroupItem[] {
  // A group outside both families, such as "all", finds nothing and yields an empty menu. The same
  // holds for 'go-spin-to-win' unless the country is exactly 'za'.
  const family = families(country).find(groups => (groups as string[]).includes(currentGroup)) ?? [];
  // Filtering the shared list, instead of mapping over the family, makes FORUM_POST_GROUPS decide
  // the order of the items. The order written inside a family has no effect.
  return FORUM_POST_GROUPS.filter(group => family.includes(group))
    .filter(group => group !== 'fendara' || forumFendaraEnabled)
    .filter(group => group !== 'artuvo' || hasArtuvoPosts(locale))
    .map(group => {
      const name = groupLabel(group);
      const to = getPostGroupToParams(group);
      const label = withIcons ? (
        <IconWithText icon={icons[group] ?? ''} size={20}>
          {name}
        </IconWithText>
      ) : (
        name
      );
      return { name, value: group, label, to, onClick: () => onSelect(to) };
    });
}
