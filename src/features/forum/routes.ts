/*
 * Ties the names of the forum's pages to address patterns and to the data that goes with each
 * page. Posts and series need digits, a hyphen and a name: "/5-a-post" gives the id 5 and the
 * canonical "a-post". A group's alias has to begin with a small letter, so it cannot match such an
 * address, and it may be absent.
 */
import type { RoutesMap } from '@/core/location/records';

/**
 * Shared by both addresses of a post, with and without "/post", so that they carry the same data.
 */
const post = { title: 'post', noTitle: true, dynamicMetaImage: true } as const;

/** What people write and read. */
export const routes = {
  'root.postDetails': { url: '/:id(\\d+)-:canonical', data: post },
  'root.postDetailsLegacy': { url: '/post/:id(\\d+)-:canonical', data: post },
  'root.seriesDetails': {
    url: '/series/:id(\\d+)-:canonical',
    data: { title: 'forum', noTitle: true, dynamicMetaImage: true },
  },
  'root.author': { url: '/author/:author', data: { title: 'forum', noTitle: true } },
  'root.submitPost': {
    url: '/submit-post',
    data: { access: 'user', title: 'submit_post_heading', noTitle: true },
  },
  'root.globalSearch': {
    url: '/global-search',
    data: { title: 'search', noTitle: true, noFooter: true, noMobileDebugBar: true, backgroundColor: 'gray20' },
  },
  'root.forum': {
    url: '/:alias([a-z][a-z0-9-]*)?',
    modes: ['forum', 'news', 'learn'],
    data: { title: 'forum', noTitle: true },
  },
} satisfies RoutesMap;
