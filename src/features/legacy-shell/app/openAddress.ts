import { put, select } from 'typed-redux-saga';
import { reloadPage, setWebUriAction, setWebViewNavigationUriAction } from '../core/actions';
import { addHeadersAsQueryString } from '../core/addresses';
import { selectWebViewState } from '../core/selectors';

const withoutPlace = (address: string) => address.replace(/#.*/, '');

/** Leads the web view to an address, also back to the one that it was given last, which the page has left since. */
export function* openAddress(url: string) {
  const whole = addHeadersAsQueryString(url);
  const { currentUri, navigationUri } = yield* select(selectWebViewState);
  // To a place in the page that is open, a web view only scrolls: the shell would wait for the end of a load.
  const isOpen = !!navigationUri && withoutPlace(navigationUri) === withoutPlace(whole);
  const address = isOpen ? withoutPlace(whole) : whole;
  yield* put(setWebViewNavigationUriAction(address)); // a retry goes there too
  if (address !== currentUri) yield* put(setWebUriAction(address));
  else if (navigationUri && !isOpen)
    yield* put(setWebUriAction(`${address}#`)); // a change, to the view
  else yield* put(reloadPage());
}
