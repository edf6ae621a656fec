import { action } from '@/core/store/action';
import type { Location, RouteAction } from './records';

/** Every move between pages, on both faces. */
export const stateGo = action<RouteAction>('vantorix/Shared/StateProvider/STATE_GO');
/** Changes the query of the page that is open. */
export const requestUpdateLocation = action<Location>('vantorix/Shared/StateProvider/REQUEST_UPDATE_LOCATION');
