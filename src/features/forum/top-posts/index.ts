/** What most people read. */

export { ForumAside } from './ForumAside';
export { topPostsFeature } from './feature';
