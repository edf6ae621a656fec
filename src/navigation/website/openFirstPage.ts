import { setLocationHash } from '@/core/env';
import { locationSlice, selectLocation } from '@/core/location';
import { setLinkAddress } from '@/core/location/pageLink';
import type { AppStore, Feature } from '@/core/store';
import { browserPage } from '@/platform/browserPage';
import { addressOf, buildLocation } from '../router/address';
import { makeRouteAction } from '../router/makeRouteAction';
import { routeOf } from '../routes';
import { addressOpened } from './actions';
import { watchMarketChoice } from './marketChoice';
import { watchRouter } from './routine';
import { pageLoadingSlice } from './slice';

/** The website's router in the store. */
const routerFeature: Feature = {
  slices: [locationSlice, pageLoadingSlice],
  routines: { watchRouter, watchMarketChoice },
};

/** Starts the router and resolves when the page of the address can be drawn. */
export function openFirstPage(store: AppStore): Promise<void> {
  store.addFeature(routerFeature);
  setLinkAddress(({ type, payload, query }) => {
    if (!routeOf(type)) return; // it comes later: a press waits for it
    const currentParams = selectLocation(store.getState()).payload;
    return addressOf(buildLocation(makeRouteAction({ type, toParams: payload, currentParams, toQuery: query })));
  });
  browserPage.onReturn(page => store.dispatch(addressOpened(page)));
  // The router shows its own form of the address, without what stands behind a "#".
  const [, fragment] = browserPage.href().split('#');
  if (fragment) store.dispatch(setLocationHash(fragment));

  return new Promise(resolve => {
    const stop = store.subscribe(() => {
      if (!selectLocation(store.getState()).type) return;
      stop();
      resolve();
    });
    store.dispatch(addressOpened(browserPage.current()));
  });
}
