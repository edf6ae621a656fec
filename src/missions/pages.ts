import type { PageList } from '@/navigation/router/pageList';

/** Small jobs that people offer and take. */
export const pages: PageList = {
  'root.missionOfferCreate': () => import('./offer-form/create'),
  'root.missionOfferDetails': () => import('./offer-details'),
  'root.missionOfferEdit': () => import('./offer-form/edit'),
  'root.missionOffers': () => import('./offers'),
};
