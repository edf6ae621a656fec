import { buffers, eventChannel, type Task } from 'redux-saga';
import { actionChannel, call, cancel, fork, put, race, select, take, takeLatest } from 'typed-redux-saga';
import { reportError, sendEventLog } from '@/core/analytics';
import { NativeAppActions } from '@/core/app-state/actions';
import { getApiDomains } from '@/core/env';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { selectIsUserLoading } from '@/core/session';
import { setUserLoading } from '@/core/session/actions';
import type { ActionOf, RootState } from '@/core/store';
import { DeepLinkFactory, type DeepLinkService } from '@/navigation/deep-link';
import { ASK_FIRST } from '@/navigation/deep-link/actions';
import {
  addDeepLinkListener,
  getInitialDeepLink,
  removeDeepLinkListener,
  resolveDynamicLink,
} from '@/platform/deepLinks';
import { openURL } from '@/platform/openURL';
import { getOwnHosts, hostOf } from '../../ownHosts';
import { matchAddress } from '../../router/address';
import { isAvailablePath } from '../../router/isAvailablePath';
import { becomes } from './appState';

const { openDeepLink, openLinkInApp, renderCountryAndLocale } = NativeAppActions;

/** Hands on the link that started the app, and each one that is opened while it runs. */
export function* setupDeepLink() {
  const first = yield* call(getInitialDeepLink);
  if (first) yield* put(openDeepLink(first));
  const links = eventChannel<string>(tell => {
    const listener = ({ url }: { url: string }) => tell(url);
    addDeepLinkListener(listener);
    return () => removeDeepLinkListener(listener);
  });
  yield* takeLatest(links, handleDeepLinkEvent);
}

function* handleDeepLinkEvent(link: string) {
  const resolved = yield* call(() => resolveDynamicLink(link).catch(() => undefined)); // then the link itself has to do
  yield* put(openDeepLink(resolved?.url ?? link));
}

/** Links wait until somebody looks at the app. Then the newest counts: it ends the way of the one before. */
export function* deferDeeplink() {
  const links = yield* actionChannel(openDeepLink, buffers.expanding());
  let last: Task | undefined;
  for (;;) {
    yield* becomes('active');
    for (;;) {
      const { link, left } = yield* race({ link: take(links), left: becomes('background') });
      if (left || !link) break;
      if (last) yield* cancel(last);
      last = yield* fork(handleOpenDeepLink, link as ActionOf<typeof openDeepLink>);
    }
  }
}

export function* handleOpenDeepLink({ payload: link }: ActionOf<typeof openDeepLink>) {
  if (!link) return;
  try {
    while (yield* select(selectIsUserLoading)) yield* take(setUserLoading);
    const service = DeepLinkFactory.build(link);
    // The link itself may hold what signs somebody in, or confirms a sale.
    sendEventLog('Open Deep Link', { payload: service ? matchAddress(service.path).type : 'none' });
    if (service?.changesSession && !(yield* mayChangeSession(service))) return;
    for (const action of service?.createActions() ?? []) {
      if ((yield* select((state: RootState) => selectLocation(state))).reloadCountryAndLocale)
        yield* take(renderCountryAndLocale);
      yield* put(action);
    }
  } catch (error) {
    reportError(error); // the user stays where they are
  }
}

/**
 * Only the app itself opens bare paths. From outside, a stranger's login link would sign the reader into the stranger's
 * account, and no mail of ours asks anybody to log out.
 */
function* mayChangeSession({ protocol, host, pathComponents }: DeepLinkService) {
  if (!protocol) return true;
  return pathComponents[2] === 'login' && (yield* call(getOwnHosts)).includes(host);
}

/** A link inside the app: pages of the exchange open here, all others in the phone's browser or its mail program. */
export function* handleOpenLinkInApp({ payload: text }: ActionOf<typeof openLinkInApp>) {
  if (!text) return;
  try {
    if (/^(http|mailto:)/i.test(text)) {
      const isOurs = (yield* call(getOwnHosts)).includes(hostOf(text) ?? '');
      // Our site has pages that the app lacks, such as articles.
      const path = isOurs ? DeepLinkFactory.build(text)?.path : undefined;
      if (path && isAvailablePath(path).isValid) yield* put(openDeepLink(text));
      else yield* call(openURL, text);
      return;
    }
    const { path, isValid } = isAvailablePath(text);
    // Somebody may have written it into a text of theirs.
    if (matchAddress(path).type === 'root.logout')
      return yield* put(stateGo({ type: 'root.logout', query: ASK_FIRST }));
    if (isValid) yield* put(openDeepLink(path));
    else yield* call(openURL, (yield* call(getApiDomains)).activeDomain + path);
  } catch (error) {
    reportError(error);
  }
}
