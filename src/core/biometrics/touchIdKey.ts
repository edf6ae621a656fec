import { selectUserId } from '@/core/session';
import { getState } from '@/core/store';
import { translate } from '@/i18n/translate';
import { crashReports } from '@/platform/crashReports';
import { guardedSecrets } from '@/platform/guardedSecrets';
import { keychain } from '@/platform/keychain';
import { appAsyncStorage } from '@/platform/storage';
import { keeperAround } from './keyKeeper';

type UserId = number | string;
const accountOf = (userId: UserId) => `secret_${userId}`;

/** Stands in the keychain in place of the secret: whether there is one can be asked without a fingerprint. */
const GUARDED = 'guarded';

/** Keeps the secret that the server gave for this user, so that a fingerprint can stand for a typed code. */
export async function saveTouchIdKey(userId: UserId, secret: string): Promise<void> {
  const keeper = keeperAround();
  if (keeper) return keeper.save(userId, secret);
  await guardedSecrets.write(accountOf(userId), secret, translate('Authen by Touch ID'));
  await keychain.write(accountOf(userId), GUARDED, String(userId));
}

/**
 * Asks for a fingerprint or face and gives the secret. It is "gone" when the device has dropped it, because somebody's
 * fingerprint or face was added; nothing when there never was one.
 */
export async function readTouchIdKey(userId: UserId, reason: string): Promise<string | undefined> {
  const saved = await keychain.read(String(userId));
  if (!saved) return undefined;
  if (saved.secret !== GUARDED) await saveTouchIdKey(userId, saved.secret); // left by an older version
  const secret = await guardedSecrets.read(accountOf(userId), reason);
  if (secret) return secret;
  await removeTouchIdKey(userId);
  return 'gone';
}

export async function removeTouchIdKey(userId: UserId): Promise<void> {
  const keeper = keeperAround();
  if (keeper) return keeper.remove(userId);
  await keychain.remove(String(userId));
  await guardedSecrets.remove(accountOf(userId));
}

/** Older versions left the secret in plain storage. Moves it into the keychain; false when there was none to move. */
export async function migrateTouchIdKeyFromStorage(userId: UserId): Promise<boolean> {
  try {
    const secret = await appAsyncStorage.getItem(accountOf(userId));
    if (!secret) return false;
    // Written first: should that fail, the only copy is still there.
    await saveTouchIdKey(userId, secret);
    await appAsyncStorage.removeItem(accountOf(userId));
    return true;
  } catch (error) {
    crashReports.exception(error);
    return false;
  }
}

/** Whether this device holds the key of the signed-in user. */
export async function checkHasTouchId(): Promise<boolean> {
  const userId = selectUserId(getState());
  if (userId === undefined) return false;
  const keeper = keeperAround();
  if (keeper) return keeper.has(userId);
  return !!(await keychain.read(String(userId))) || migrateTouchIdKeyFromStorage(userId);
}
