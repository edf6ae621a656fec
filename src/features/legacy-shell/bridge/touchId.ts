import { call, select } from 'typed-redux-saga';
import { migrateTouchIdKeyFromStorage } from '@/core/biometrics';
import { readTouchIdKey } from '@/core/biometrics/touchIdKey';
import { BiometricError } from '@/platform/BiometricError';
import { crashReports } from '@/platform/crashReports';
import { selectIsTouchIdAvailable } from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import type { FromPage } from './actions';
import { recordOf } from './hearPage';
import { reply, replyWith, tell } from './reply';

interface Key {
  userid: number | string;
  secret: string;
}

/** The prompt of a phone shows text alone. */
const withoutTags = (text: string) => text.replace(/<.*?>/gs, '');

/** Keeps the key that the server gave: from now on a finger stands for a typed code. */
export const handleEnableTouchIdFromBridge = (message: FromPage) =>
  replyWith(message, async () => {
    const { userid, secret } = recordOf<Key>(message);
    if (!userid || !secret) return false;
    return ShellNativeServices.setGenericPassword(`secret_${userid}`, secret, String(userid));
  });

export const handleDisableTouchIdFromBridge = (message: FromPage) =>
  replyWith(message, async () => ShellNativeServices.resetGenericPassword(String(recordOf<Key>(message).userid)));

/** The page asks once a visit. A key that older versions left in plain storage is put under lock at that. */
export const handleCheckHasTouchIdFromBridge = (message: FromPage) =>
  replyWith(message, async () => {
    const userId = message.payload;
    return (await ShellNativeServices.hasGenericPassword(userId)) || migrateTouchIdKeyFromStorage(userId);
  });

/** Asks for a finger or a face, and answers with the code that the server takes for it. Who cancels gets no answer. */
export function* confirmWithTouchIdFromBridge(message: FromPage) {
  let reason = 'Missing TouchID Key';
  try {
    const { userid = '', message: prompt = '' } = recordOf<Key & { message: string }>(message);
    const secret = yield* call(readTouchIdKey, userid, withoutTags(prompt));
    if (secret && secret !== 'gone') {
      const { nextOneTimeCode } = yield* call(() => import('@/core/biometrics/oneTimeCode'));
      return yield* reply(message, nextOneTimeCode(secret));
    }
  } catch (error) {
    if (error instanceof BiometricError && error.code === 'CANCELLED') return;
    reason = (error as Error).message || reason;
  }
  ShellNativeServices.showAlert(null, reason);
  yield* reply(message, false);
}

/** Only looks whether the owner is there, as before a key is kept. */
export function* confirmWithTouchIdWithoutTokenFromBridge({ payload: prompt }: FromPage) {
  const { success, error } = yield* call(ShellNativeServices.authenticateAsync, { promptMessage: withoutTags(prompt) });
  if (error && error !== 'user_cancel') crashReports.exception(new Error(error));
  yield* tell('TOUCH_ID_CONFIRMED_WITHOUT_TOKEN', success);
}

export function* handleCheckTouchIdAvailabilityFromBridge() {
  yield* tell('TOUCH_ID_AVAILABILITY', yield* select(selectIsTouchIdAvailable));
}
