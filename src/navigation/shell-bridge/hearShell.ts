import { setTouchIdAvailability, touchIdConfirmedWithoutToken } from '@/core/biometrics/actions';
import { selectLocation } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { getSrefPayload } from '@/core/location/stateReference';
import { toggleSystemMessagesPopup } from '@/core/notifications/actions';
import { jstorage } from '@/core/storage';
import { dispatchAction, getState } from '@/core/store';
import { browserPage } from '@/platform/browserPage';
import { isTestEnv } from '@/platform/target';
import { sendBugReport } from './bugReport';
import { answer } from './invokeShell';
import type { ToPage } from './messages';
import { tellPhoneKeys } from './phoneKeys';

/** Asked for before the page has opened its first address. */
let wanted: string | undefined;

/** The phone app may only open pages that the website has. */
function goTo(reference: string) {
  const { routesMap } = selectLocation(getState());
  wanted = routesMap ? undefined : reference;
  const route = getSrefPayload(reference);
  if (Object.hasOwn(routesMap ?? {}, route.type)) dispatchAction(stateGo(route));
}

/** To be called when a page has opened. */
export const goWhereAsked = () => wanted && goTo(wanted);

const isYes = (result: string) => result === '1';

const notices: Record<ToPage, (payload: string) => unknown> = {
  GOTO: goTo,
  GOBACK: browserPage.back,
  SHOW_SYSTEM_MESSAGES: () => dispatchAction(toggleSystemMessagesPopup(true)),
  SEND_BUG_REPORT: sendBugReport,
  GLOBAL_SEARCH: query => dispatchAction(stateGo({ type: 'root.globalSearch', query: { query } })),
  TOUCH_ID_AVAILABILITY(result) {
    tellPhoneKeys('TOUCH_ID_AVAILABILITY', isYes(result));
    dispatchAction(setTouchIdAvailability(isYes(result)));
  },
  BREAK_JSTORAGE: () => isTestEnv && jstorage.forgetUser(),
  TOUCH_ID_CONFIRMED_WITHOUT_TOKEN(result) {
    tellPhoneKeys('TOUCH_ID_CONFIRMED_WITHOUT_TOKEN', isYes(result));
    dispatchAction(touchIdConfirmedWithoutToken(isYes(result)));
  },
};

/** Everything that the phone app says to the page: answers to its calls, and notices of its own. */
export function handleMessageFromNative(text: string) {
  const colon = text.indexOf(':');
  const [name = '', id] = text.slice(0, Math.max(colon, 0)).split('*');
  const payload = text.slice(colon + 1);
  if (id !== undefined) answer(id, payload);
  else if (Object.hasOwn(notices, name)) notices[name as ToPage](payload);
}
