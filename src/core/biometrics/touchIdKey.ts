import { selectUserId } from '@/core/session';
import { getState } from '@/core/store';
import { crashReports } from '@/platform/crashReports';
import { keychain } from '@/platform/keychain';
import { appAsyncStorage } from '@/platform/storage';

type UserId = number | string;
const accountOf = (userId: UserId) => `secret_${userId}`;

/** Keeps the secret that the server gave for this user, so that a fingerprint can stand for a typed code. */
export const saveTouchIdKey = (userId: UserId, secret: string): Promise<void> =>
  keychain.write(accountOf(userId), secret, String(userId));

export const readTouchIdKey = async (userId: UserId): Promise<string | undefined> =>
  (await keychain.read(String(userId)))?.secret;

export const removeTouchIdKey = (userId: UserId): Promise<void> => keychain.remove(String(userId));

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
  return !!(await readTouchIdKey(userId)) || migrateTouchIdKeyFromStorage(userId);
}
