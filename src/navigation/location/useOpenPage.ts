import { useRouteLocation } from './hooks';

/** Which page of a list the address names; the first one when it names none. */
export const useOpenPage = (pageKey = 'page') =>
  Math.max(Math.trunc(Number(useRouteLocation().query[pageKey])) || 1, 1);
