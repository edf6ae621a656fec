import { call, fork, select } from 'typed-redux-saga';
import { selectCurrentUser } from '@/core/session';
import type { CurrentUserRecord } from '@/core/session/records';
import { jstorage, tryGettingDeviceUUID } from '@/core/storage';
import { invokeShell } from './invokeShell';
import { exists } from './presence';

/** What the phone app kept of an earlier visit: who the user was, and how this device is called. */
interface Backup {
  user?: Partial<CurrentUserRecord>;
  device_uuid?: string;
}

let cached: Backup | undefined;
let askedAt = 0;
/** What is known already is not asked for more often. */
const MINUTE = 60_000;

export function* retrieveJstorageAndCache() {
  if (cached && Date.now() - askedAt < MINUTE) return;
  askedAt = Date.now();
  try {
    const kept: Backup = JSON.parse(yield* call(() => invokeShell('RETRIEVE_JSTORAGE', null, false)));
    if (!kept.user?.id || !kept.device_uuid) return;
    jstorage.set('user', kept.user);
    jstorage.set('device_uuid', kept.device_uuid);
    cached = kept;
  } catch {
    // an older phone app, or one that has nothing to tell: the page goes on with what it knows
  }
}

let hasCheckedKey = false;

/** Who the user is and how the device is called, as far as the page or the phone app around it knows. */
export function* getBackupData() {
  const known: Backup = { user: yield* select(selectCurrentUser), device_uuid: tryGettingDeviceUUID() };
  if (!exists()) return known;
  if (!known.user?.id || !known.device_uuid) {
    if (cached) yield* fork(retrieveJstorageAndCache);
    else yield* retrieveJstorageAndCache();
    Object.assign(known, cached);
  }
  if (known.user?.id && !hasCheckedKey) {
    hasCheckedKey = true;
    // It makes the phone app move a key that older versions left in plain storage.
    invokeShell('CHECK_HAS_TOUCH_ID_KEY', known.user.id, false).catch(() => {});
  }
  return known;
}
