/** Moving between pages: the route table, the place that is open, links, and what a page learns from its address. */

export * from '@/core/location';
export { NOT_FOUND, requestUpdateLocation, selectCountry, setLocale, stateGo } from '@/core/location/actions';
export type { Location, PageModule, PageProps, PagingMeta, RouteAction, RouteMatch } from '@/core/location/records';
export * from './location/hooks';
export { useOwnWayBack } from './location/ownWayBack';
export { getAction, RouteLink } from './location/RouteLink';
export { deleteUrlQuery, updateUrlQuery } from './location/urlQuery';
export { useOpenPage } from './location/useOpenPage';
export { useStepsInHistory } from './location/useStepsInHistory';
export { type LoadedList, withLoading } from './location/withLoading';
export { type RouterProps, withRouter } from './location/withRouter';
export { buildLocation, matchAddress } from './router/address';
export { makeRouteAction } from './router/makeRouteAction';
export { offerPages, type PageList } from './router/pageList';
export { isBuilt } from './router/pages';
export { getRoutesMap } from './routes';
export { useMainFeatureEntry } from './useMainFeatureEntry';
