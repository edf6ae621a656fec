import type { RoutesMap } from '@/core/location/records';

/** Jobs with us. */
export const firstRoutes = {
  'root.careers': {
    url: '/careers',
    data: { title: 'cano_title_root_careers', noTitle: true, dynamicMetaImage: true },
  },
  'root.careerDetails': {
    url: '/careers/:slug([\\w-\\d]+)',
    data: { title: 'cano_title_root_careers', noTitle: true },
  },
} satisfies RoutesMap;
