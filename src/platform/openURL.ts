import { Linking } from 'react-native';
import { allowedAddress } from './allowedAddress';
import { settings } from './settings';

/** Opens an address outside the app; false when it is not of an allowed kind or nothing on the phone opens it. */
export async function openURL(address: string, _target?: '_blank' | '_self'): Promise<boolean> {
  const allowed = allowedAddress(address);
  if (!allowed) return false;
  try {
    await Linking.openURL(allowed.startsWith('/') ? settings.API_URL + allowed : allowed);
    return true;
  } catch {
    return false; // no app for it: the answer says so
  }
}
