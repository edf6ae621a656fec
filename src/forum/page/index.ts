/** The forum's front page, and the page of each group of posts. */
import type { PageModule } from '@/navigation';
import { postInteractionsFeature } from '../likes';
import { pinnedPostsFeature } from '../pinned';
import { postsListFeature } from '../posts';
import { postSeriesFeature } from '../series';
import { topPostsFeature } from '../top-posts';

export { ForumPage as default } from './ForumPage';
export const features: PageModule['features'] = [
  postsListFeature,
  pinnedPostsFeature,
  postSeriesFeature,
  topPostsFeature,
  postInteractionsFeature,
];
export const words: PageModule['words'] = ['forum'];
