/*
 * Maps the mission pages to their addresses. The dashboards are always there, while the rest
 * depends on a server setting that is read when routes is called, not on import. The cast keeps
 * the route types complete even where that setting is off.
 */
import { getServerEnvFromStore } from '@/core/env';
import type { RoutesMap } from '@/core/location/records';

/**
 * as const keeps the literal 'user' instead of widening it to string.
 */
const forUsers = { access: 'user' } as const;

const dashboards = {
  'root.dashboard.requesterOffers': {
    url: '/dashboard/requester/:type(mission-offers|missions)?',
    queryParams: ['status'],
    data: forUsers,
  },
  'root.dashboard.taskerMissions': { url: '/dashboard/missions', queryParams: ['status'], data: forUsers },
} satisfies RoutesMap;

/**
 * Ids match digits only, so /mission-offers/create can't be taken for an offer's details.
 */
const missions = {
  'root.missionOffers': { url: '/mission-offers', data: {} },
  'root.missionOfferDetails': { url: '/mission-offers/:id(\\d+)', data: {} },
  'root.missionOfferCreate': { url: '/mission-offers/create', data: forUsers },
  'root.missionOfferEdit': { url: '/mission-offers/:id(\\d+)/edit', data: forUsers },
  'root.missionCreate': { url: '/missions/create' },
  'root.mission': { url: '/missions/:id(\\d+)', data: forUsers },
} satisfies RoutesMap;

/** Tasks that people offer and take. Only where the exchange offers them. */
export const routes = () => ({
  ...dashboards,
  ...((getServerEnvFromStore('mission_offers_feature_enabled') ? missions : {}) as typeof missions),
});
