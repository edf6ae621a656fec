import { put, select, takeLatest } from 'typed-redux-saga';
import { retryWithBackupDomainsAction, setActiveDomainAction, setWebUriAction } from '../core/actions';
import { addHeadersAsQueryString } from '../core/addresses';
import { selectWebViewState } from '../core/selectors';

/** Loads the page, and looks after each load. */
export function* watchWebView() {
  yield* takeLatest(retryWithBackupDomainsAction, function* () {
    const { backupDomains, currentUri } = yield* select(selectWebViewState);
    const [domain = ''] = backupDomains;
    yield* put(setActiveDomainAction(domain));
    if (!currentUri) yield* put(setWebUriAction(addHeadersAsQueryString(domain)));
  });
}
