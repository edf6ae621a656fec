import * as LocalAuthentication from 'expo-local-authentication';
import { BiometricError } from './BiometricError';
import type { BiometricService } from './records';

export const { isBiometrySupported, authenticate }: BiometricService = {
  async isBiometrySupported() {
    if (!(await LocalAuthentication.hasHardwareAsync())) throw new BiometricError('NOT_AVAILABLE');
    // Some phones unlock by a picture of a face that a photograph can fool: it confirms nothing here.
    const level = await LocalAuthentication.getEnrolledLevelAsync();
    if (level !== LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG) throw new BiometricError('NOT_ENROLLED');
    const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
    return kinds.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
  },
  async authenticate({ reason, title, cancelText }) {
    const result = await LocalAuthentication.authenticateAsync({
      // Android has a title over the reason; iOS shows the reason alone.
      promptMessage: title ?? reason,
      promptSubtitle: title ? reason : undefined,
      cancelLabel: cancelText,
      disableDeviceFallback: true,
      biometricsSecurityLevel: 'strong',
    });
    if (result.success) return;
    const cancelled = ['user_cancel', 'app_cancel', 'system_cancel'].includes(result.error);
    throw new BiometricError(cancelled ? 'CANCELLED' : 'FAILED');
  },
};
