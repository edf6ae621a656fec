import { Linking } from 'react-native';
import { allowedAddress, returnAddress } from './allowedAddress';
import { fullAddress } from './fullAddress';

/** Opens an address outside the app; false when it is not of an allowed kind or nothing on the phone opens it. */
export async function openURL(address: string, _target?: '_blank' | '_self'): Promise<boolean> {
  const allowed = allowedAddress(address);
  if (!allowed) return false;
  try {
    await Linking.openURL(fullAddress(allowed));
    return true;
  } catch {
    return false; // no app for it: the answer says so
  }
}

/** Takes the user back to the app that sent them here; false when its address is none that may be opened. */
export async function returnToApp(address: unknown): Promise<boolean> {
  const allowed = returnAddress(address);
  if (!allowed) return false;
  return Linking.openURL(allowed).then(
    () => true,
    () => false, // it is not on this phone: the answer says so
  );
}
