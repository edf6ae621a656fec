import { dispatchAction } from '@/core/store';
import { translate } from '@/i18n/translate';
import { showAlert } from '@/platform/alert';
import { BiometricError } from '@/platform/BiometricError';
import { authenticate, isBiometrySupported } from '@/platform/biometrics';
import { crashReports } from '@/platform/crashReports';
import { checkHasTouchIdKey } from './actions';
import { keeperAround } from './keyKeeper';
import { readTouchIdKey } from './touchIdKey';

export type TouchIdStatus = 'enrolled' | 'not-enrolled' | 'not-available';

/** Whether the user can confirm with a fingerprint or face on this device. */
export async function getTouchIdStatus(): Promise<TouchIdStatus> {
  try {
    await isBiometrySupported();
    return 'enrolled';
  } catch (error) {
    return error instanceof BiometricError && error.code === 'NOT_ENROLLED' ? 'not-enrolled' : 'not-available';
  }
}

/** Asks for a fingerprint or face, only to see that the user is there. */
export async function authenticateTouchId(): Promise<boolean> {
  const keeper = keeperAround();
  if (keeper) return keeper.seeUser();
  try {
    await authenticate({
      reason: translate('Authen by Touch ID'),
      title: translate('Authentication Required'),
      cancelText: translate('buttonCancel'),
    });
    return true;
  } catch {
    return false; // refused or cancelled: no
  }
}

/**
 * Lets the user confirm an action with a fingerprint or face and gives the code that the server takes for it; nothing
 * when this device has no key of the user. Fails, and says so on the screen, when the user was not recognised.
 */
export async function confirmWithTouchId(userId: number | string, message: string): Promise<string | undefined> {
  const keeper = keeperAround();
  if (keeper) return keeper.confirm(userId, message);
  try {
    const secret = await readTouchIdKey(userId, message.replace(/<[^>]*>/g, ''));
    if (!secret) return undefined;
    if (secret === 'gone') {
      dispatchAction(checkHasTouchIdKey(false)); // from now on a code is asked for
      showAlert(null, translate('touch_id_changed'));
      return undefined;
    }
    const { nextOneTimeCode } = await import('./oneTimeCode');
    return nextOneTimeCode(secret);
  } catch (error) {
    crashReports.exception(error);
    showAlert(null, (error as Error).message || translate('Missing TouchID Key'));
    throw error;
  }
}
