/** Where the app is: the route that is shown, its parameters and its query, for everything above and below the router. */
export {
  getLocationParams,
  getLocationQuery,
  getStateParams,
  getStateQuery,
  selectCurrentCountry,
  selectLocation,
  selectLocationQuery,
  selectLocationType,
  selectPrevLocation,
  selectStateParams,
} from './selectors';
export { locationSlice } from './slice';
export { useStateGo } from './useStateGo';
