import { routeOf } from '../routes';
import { useFromLocation } from './PageLocation';

/** The whole location. */
export const useRouteLocation = () => useFromLocation(location => location);
/** "root.<state>". */
export const useLocationType = () => useFromLocation(location => location.type);
export const useLocationStateParams = () => useFromLocation(location => location.payload);
export const useLocationQuery = () => useFromLocation(location => location.query);
/** The query as address text. */
export const useLocationSearch = () => useFromLocation(location => location.search);
export const useLocationEmail = () => useFromLocation(location => location.payload.email as string | undefined);
/** What the route table says about the page. */
export const useLocationData = () => routeOf(useLocationType())?.data ?? {};

/** The page's path; of another state the pattern that its addresses have. */
export const useLocationPath = (state?: string) =>
  useFromLocation(location => (state && state !== location.type ? routeOf(state)?.url : location.pathname));

export const usePreviousLocationType = () => useFromLocation(location => location.prev?.type);
export const usePreviousLocationPath = () => useFromLocation(location => location.prev?.pathname);
