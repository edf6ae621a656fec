/** The forum's front page, and the page of each group of posts. */
import type { PageModule } from '@/navigation';
import { postInteractionsFeature } from '../likes';
import { pinnedPostsFeature } from '../pinned';
import { loadPosts, postsListFeature } from '../posts';
import { postSeriesFeature } from '../series';
import { topPostsFeature } from '../top-posts';
import { groupOfPage } from './groupOfPage';
import { refreshForum, watchForumRefresh } from './refresh';

export { ForumPage as default } from './ForumPage';
/**
 * The last entry brings only a routine. Without it nothing would answer refreshForum, which the
 * refresh below returns for the start page.
 */
export const features: PageModule['features'] = [
  postsListFeature,
  pinnedPostsFeature,
  postSeriesFeature,
  topPostsFeature,
  postInteractionsFeature,
  { routines: { watchForumRefresh } },
];
/**
 * Two groups reload the start page's sections, the others a single list. A missing or non-numeric
 * page becomes NaN and then 1, "0" also becomes 1, and "3" stays 3.
 */
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) => {
  const group = groupOfPage(params);
  if (group === 'all' || group === 'fendara') return refreshForum({ refreshingScreen });
  return loadPosts({ group, page: Number(params.page) || 1, initial: true, refreshingScreen });
};
export const words: PageModule['words'] = ['forum'];
