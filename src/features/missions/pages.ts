import type { PageList } from '@/navigation/router/pageList';

/** Small jobs that people offer and take. */
export const pages: PageList = {
  'root.careers': () => import('./careers'),
  'root.careerDetails': () => import('./careers/job'),
  'root.dashboard.requesterOffers': () => import('./dashboards/requester'),
  'root.dashboard.taskerMissions': () => import('./dashboards/tasker'),
  'root.mission': () => import('./mission'),
  'root.missionCreate': () => import('./mission/start'),
  'root.missionOfferCreate': () => import('./offer-form/create'),
  'root.missionOfferDetails': () => import('./offer-details'),
  'root.missionOfferEdit': () => import('./offer-form/edit'),
  'root.missionOffers': () => import('./offers'),
};
