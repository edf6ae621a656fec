/** The latest posts of the forum, on the home page. */
export { HomePostsSection } from './HomePostsSection';
