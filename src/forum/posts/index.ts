/** The forum's posts: what they are, how they are grouped, where each can be read, and the lists of them. */
export { loadPosts } from './actions';
export { postsListFeature } from './feature';
export { getPostDetailsToParams } from './getPostDetailsToParams';
export { groupLabel } from './groupLabel';
export * from './groups';
export { usePostsOf } from './slice';
