import type { PageList } from '@/navigation/router/pageList';

/** Small jobs that people offer and take. */
export const pages: PageList = {
  'root.missionOfferDetails': () => import('./offer-details'),
  'root.missionOffers': () => import('./offers'),
};
