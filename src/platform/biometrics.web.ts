/*
 * Plays the biometric check with a confirmation dialog, following a state kept in the site's
 * storage. The state is read anew at each call, so a change counts from the next one.
 */
import { BiometricError } from './BiometricError';
import { siteStorage } from './browserStorage.web';
import { showDialog } from './dialog.web';
import type { BiometricService } from './records';
import { word } from './words';

/**
 * A browser plays a phone without a sensor until its storage says otherwise:
 * `localStorage.biometrics = 'enrolled'` (or 'not-enrolled').
 */
const state = () => siteStorage.getItem('biometrics');

export const { isBiometrySupported, authenticate }: BiometricService = {
  async isBiometrySupported() {
    if (state() === 'enrolled') return 'TouchID';
    // Nothing stored, or any other text, counts as no sensor.
    throw new BiometricError(state() === 'not-enrolled' ? 'NOT_ENROLLED' : 'NOT_AVAILABLE');
  },
  async authenticate({ reason, title = '', cancelText = word('cancel') }) {
    // Throws before any dialog opens unless the state is 'enrolled'.
    await isBiometrySupported();
    // Settles only through the buttons: confirming resolves, cancelling rejects with 'CANCELLED'.
    await new Promise<void>((resolve, reject) => {
      showDialog({
        title,
        message: reason,
        buttons: [
          { text: cancelText, style: 'cancel', onPress: () => reject(new BiometricError('CANCELLED')) },
          { text: word('confirm'), onPress: resolve },
        ],
      });
    });
  },
};
