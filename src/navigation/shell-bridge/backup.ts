import { call, fork, select } from 'typed-redux-saga';
import { selectCurrentUser } from '@/core/session';
import type { CurrentUserRecord } from '@/core/session/records';
import { jstorage, tryGettingDeviceUUID } from '@/core/storage';
import { invokeShell } from './invokeShell';
import { exists } from './presence';

type KeptUser = Partial<CurrentUserRecord>;

/** Whom the phone app knew at an earlier visit. A logout forgets them here too. */
const keptUser = () => jstorage.get<KeptUser>('user');

let askedAt = 0;
/** What is known already is not asked for more often. */
const MINUTE = 60_000;

export function* retrieveJstorageAndCache() {
  if (keptUser() && Date.now() - askedAt < MINUTE) return;
  askedAt = Date.now();
  try {
    const { user, device_uuid } = JSON.parse(yield* call(() => invokeShell('RETRIEVE_JSTORAGE', null, false)));
    if (!user?.id || !device_uuid) return;
    jstorage.set('user', user);
    jstorage.set('device_uuid', device_uuid);
  } catch {
    // an older phone app, or one that has nothing to tell: the page goes on with what it knows
  }
}

let hasCheckedKey = false;

/**
 * Who the user is and how the device is called, as far as the page knows; the phone app around it fills in the rest.
 */
export function* getBackupData() {
  const signedIn: KeptUser | undefined = yield* select(selectCurrentUser);
  if (!exists()) return { user: signedIn, device_uuid: tryGettingDeviceUUID() };

  if (!signedIn?.id || !tryGettingDeviceUUID()) {
    if (keptUser()) yield* fork(retrieveJstorageAndCache);
    else yield* retrieveJstorageAndCache();
  }
  const user = signedIn ?? keptUser();
  if (user?.id && !hasCheckedKey) {
    hasCheckedKey = true;
    // It makes the phone app move a key that older versions left in plain storage.
    invokeShell('CHECK_HAS_TOUCH_ID_KEY', user.id, false).catch(() => {});
  }
  return { user, device_uuid: tryGettingDeviceUUID() };
}
