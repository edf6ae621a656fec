import type { RouteAction } from '@/core/location/records';

type NamedPost = { id: number | string } & ({ slug: string } | { canonical: string });

/** The way to a post's page. A post has one address, whatever part of the exchange leads to it. */
export const getPostDetailsToParams = (post: NamedPost, query?: RouteAction['query']): RouteAction => ({
  type: 'root.postDetails',
  payload: { mode: 'forum', id: post.id, canonical: 'slug' in post ? post.slug : post.canonical },
  ...(query && { query }),
});
