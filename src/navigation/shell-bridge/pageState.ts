import { selectLocation } from '@/core/location';
import { selectCurrentUser } from '@/core/session/selectors';
import { jstorage } from '@/core/storage';
import { getState } from '@/core/store';
import { host } from '@/platform/host';
import { send } from './send';

/** What the phone app needs of the user: its menu, its badge and its support messenger. */
function snapshot() {
  const user = selectCurrentUser(getState());
  return {
    pendingNotificationCount: jstorage.get<number>('pendingNotificationCount') ?? 0,
    user: user && {
      id: user.id,
      username: user.username,
      email: user.email,
      intercom_id: user.intercom_id,
      intercom_hash: user.intercom_hash,
    },
    token: user?.socket_token,
    giftBox: { link: jstorage.get<{ link?: string }>('giftBox')?.link },
  };
}

/** Pages that have several entries in the menu, by the parameter that tells them apart. */
const manyEntries = [
  ['root.uniWallet', 'currency'],
  ['root.dashboard.orders', 'orderStatus'],
  ['root.dashboard.escrow.trades', 'tradeStatus'],
] as const;

function openReference() {
  const { type, payload } = selectLocation(getState());
  const [, key] = manyEntries.find(([family]) => type.startsWith(family)) ?? [];
  return key ? `${type}({"${key}": "${payload[key]}"})` : type;
}

/** The user, and the open page where the phone app marks it in its menu. */
export function requiredWebviewState() {
  if (!host.activeMenuItemReady) return snapshot();
  const reference = openReference();
  return { jstorage: snapshot(), active_sref: reference, activeSref: reference };
}

/** To be called when something changed that the phone app keeps of the page. */
export const sendJstorage = () => send('SET_JSTORAGE', requiredWebviewState());
