/*
 * Hands the navigation what it needs for the page of a post: the container, the store features,
 * the words and a way to load it anew.
 */
import type { PageModule } from '@/navigation';
import { postCommentsFeature } from '../comments/feature';
import { postInteractionsFeature } from '../likes';
import { postPosterFeature } from '../posters';
import { postsListFeature } from '../posts';
import { loadPost } from './actions';
import { postDetailsFeature } from './feature';

export { PostDetailsContainer as default } from './PostDetailsContainer';
export const features: PageModule['features'] = [
  postDetailsFeature,
  postCommentsFeature,
  postInteractionsFeature,
  postPosterFeature,
  postsListFeature,
];
export const words: PageModule['words'] = ['forum'];
/**
 * With the refreshing screen in the action, the slice keeps a post of the same id readable
 * meanwhile.
 */
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  loadPost({ ...params, id: params.id, canonical: params.canonical, refreshingScreen });
