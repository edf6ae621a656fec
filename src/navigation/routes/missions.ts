import type { RoutesMap } from '@/core/location/records';

const forUsers = { access: 'user' } as const;

/** Tasks that people offer and take. Only where the exchange offers them. */
export const missionRoutes = {
  'root.missionOffers': { url: '/mission-offers', data: {} },
  'root.missionOfferDetails': { url: '/mission-offers/:id(\\d+)', data: {} },
  'root.missionOfferCreate': { url: '/mission-offers/create', data: forUsers },
  'root.missionOfferEdit': { url: '/mission-offers/:id(\\d+)/edit', data: forUsers },
  'root.missionCreate': { url: '/missions/create' },
  'root.mission': { url: '/missions/:id(\\d+)', data: forUsers },
} satisfies RoutesMap;
