import type { RoutesMap } from '@/core/location/records';

/** The exchange's own coin, and creative projects. */
export const routes = {
  'root.kovraWhitepaper': { url: '/kovra-whitepaper' },
  'root.kovraDownliners': {
    url: '/kovra-downliners',
    data: { title: 'cano_title_kovra_ref_link', noSEO: true, noTitle: true, access: 'user' },
  },
  'root.artuvo.projects': { url: '/artuvo-projects', data: { dynamicMetaImage: true } },
  'root.artuvo.project': { url: '/artuvo-projects/:id([0-9]+)' },
  'root.artuvo.liveSupports': { url: '/artuvo-live-supports' },
} satisfies RoutesMap;
