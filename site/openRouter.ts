import { firstRoutes } from '@/app/firstRoutes';
import { laterRoutes } from '@/app/laterRoutes';
import { setEnvConfig } from '@/core/env/globals';
import type { EnvConfig } from '@/core/env/records';
import type { Location, PageData, RouteDefinition } from '@/core/location/records';
import { buildLocation, matchAddress } from '@/navigation/router/address';
import { joinRoutes, offerRoutes, routeOf } from '@/navigation/routes';

/** Where an address leads, and what the table of addresses says of that page. */
export type Place = Location & Pick<RouteDefinition, 'modes'> & { data: PageData };

/** The website's own router for one country, whose money and coins stand in some addresses. `router.ts` runs it. */
export function openRouter(env: EnvConfig) {
  setEnvConfig(env);
  offerRoutes(firstRoutes);
  joinRoutes(laterRoutes);
  return (address: string): Place => {
    const found = matchAddress(address);
    const { modes, data = {} } = routeOf(found.type) ?? {};
    return { ...buildLocation(found), modes, data };
  };
}
