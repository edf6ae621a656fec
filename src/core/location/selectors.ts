import { SERVER_ENV } from '@/core/env/globals';
import type { Location, PageProps } from '@/core/location/records';
import { getState, type RootState } from '@/core/store';
import { locationSlice } from './slice';

/**
 * On the phone several pages lie on top of each other, each with its own place: a page that hands on its props is
 * answered for itself, everything else for the page in front.
 */
type OwnProps = Partial<PageProps>;

export const selectLocation = (state: RootState, props?: OwnProps): Location =>
  props?.location ?? locationSlice.select(state);
export const selectStateParams = (state: RootState, props?: OwnProps) => selectLocation(state, props).payload;
export const selectLocationQuery = (state: RootState, props?: OwnProps) => selectLocation(state, props).query;
export const selectLocationType = (state: RootState, props?: OwnProps) => selectLocation(state, props).type;
export const selectPrevLocation = (state: RootState, props?: OwnProps) => selectLocation(state, props).prev;
export const selectCurrentCountry = (state: RootState, props?: OwnProps) =>
  (selectStateParams(state, props).country as string | undefined) ?? SERVER_ENV.current_country;

export const getLocationParams = (state: RootState) => selectStateParams(state);
export const getLocationQuery = (state: RootState) => selectLocationQuery(state);

/** The current route's parameters and query, for code outside components and routines. */
export const getStateParams = () => selectStateParams(getState());
export const getStateQuery = () => selectLocationQuery(getState());
