import { put, select, take } from 'typed-redux-saga';
import type { ActionOf } from '@/core/store';
import { loadedDomFromBridge } from '../bridge/actions';
import { gotoPage, onLoadEndWebViewAction, onLoadStartWebViewAction, openNotificationAction } from '../core/actions';
import { OPEN_APP_FROM_NOTIFICATION } from '../core/events';
import { selectSiteDomain } from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { isPageOurs } from './navigation';
import { openAddress } from './openAddress';
import { whenPageListens } from './whenPageListens';

/** A pressed notification leads to its page as soon as that can be told where to go. */
export const handleOpenNotification = () =>
  whenPageListens(openNotificationAction, { from: pageIsThere, until: [onLoadStartWebViewAction] }, openNotification);

/** Only our pages say so. From somebody else's, as where people pay, a notification leads back to ours. */
function* pageIsThere() {
  for (;;) {
    const { type } = yield* take([loadedDomFromBridge.type, onLoadEndWebViewAction.type]);
    if (type === loadedDomFromBridge.type || !(yield* isPageOurs())) return;
  }
}

function* openNotification({ payload: { notification } }: ActionOf<typeof openNotificationAction>) {
  if (!notification) return;
  ShellNativeServices.sendLogEvent(OPEN_APP_FROM_NOTIFICATION, { ...notification });
  const { sref, path } = notification.data ?? {};
  if (sref) yield* put(gotoPage(sref));
  else if (path) yield* openAddress(`${yield* select(selectSiteDomain)}${path.startsWith('/') ? '' : '/'}${path}`);
}
