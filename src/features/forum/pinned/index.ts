/** What the operator wants everybody to read. */
export { loadPinnedPosts } from './actions';
export { CryptoJourneyPostsView } from './CryptoJourneyPostsView';
export { pinnedPostsFeature } from './feature';
export { PinnedPosts } from './PinnedPosts';
