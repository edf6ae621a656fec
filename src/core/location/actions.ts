import { action } from '@/core/store/action';
import type { Location, RouteAction } from './records';

/** Every move between pages, on both faces. */
export const stateGo = action<RouteAction>('vantorix/Shared/StateProvider/STATE_GO');
/** Changes the query of the page that is open. */
export const requestUpdateLocation = action<Location>('vantorix/Shared/StateProvider/REQUEST_UPDATE_LOCATION');
/** The location is now this one: put by the router alone, after all checks. */
export const locationChanged = action<Location>('vantorix/Navigation/LOCATION_CHANGED');

/** The state of an address that no page has; putting an action of this type shows the not-found page. */
export const NOT_FOUND = 'vantorix/Navigation/NOT_FOUND';

/** The user chose a language, by its code. */
export const setLocale = action<string>('vantorix/footer/SET_LOCALE');
/** The user chose a market, by its country code. */
export const selectCountry = action<string>('vantorix/footer/SELECT_COUNTRY');
