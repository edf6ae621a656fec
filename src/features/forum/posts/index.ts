/** The forum's posts: what they are, how they are grouped, where each can be read, and the lists of them. */
export { loadPosts } from './actions';
export { postsListFeature } from './feature';
export { getPostDetailsToParams } from './getPostDetailsToParams';
export { groupLabel } from './groupLabel';
export * from './groups';
export { isByOperator } from './isByOperator';
export { addPage, beginPage, failPage, type PagedPosts } from './pagedPosts';
export { requestPage } from './requestPage';
export { usePostsOf } from './slice';
