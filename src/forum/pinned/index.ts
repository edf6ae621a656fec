/** What the operator wants everybody to read. */
export { pinnedPostsFeature } from './feature';
export { PinnedPosts } from './PinnedPosts';
