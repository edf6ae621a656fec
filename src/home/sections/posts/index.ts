/** The latest posts of the forum, on the home page. */
export { postsListFeature } from './feature';
export { HomePostsSection } from './HomePostsSection';
