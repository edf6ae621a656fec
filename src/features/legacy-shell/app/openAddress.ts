import { put, select } from 'typed-redux-saga';
import { reloadPage, setWebUriAction, setWebViewNavigationUriAction } from '../core/actions';
import { addHeadersAsQueryString } from '../core/addresses';
import { selectWebViewState } from '../core/selectors';

/** Leads the web view to an address, also back to the one that it was given last, which the page has left since. */
export function* openAddress(url: string) {
  const address = addHeadersAsQueryString(url);
  const { currentUri, navigationUri } = yield* select(selectWebViewState);
  yield* put(setWebViewNavigationUriAction(address)); // a retry goes there too
  if (address !== currentUri) yield* put(setWebUriAction(address));
  else if (navigationUri && navigationUri !== address)
    yield* put(setWebUriAction(`${address}#`)); // a change, to the view
  else yield* put(reloadPage());
}
