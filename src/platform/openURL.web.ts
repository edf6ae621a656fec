import { allowedAddress, pathOfOwnLink, returnAddress } from './allowedAddress';

/**
 * Opens an address in a new tab, or in this one with "_self"; false when it is not of an allowed kind. The new page gets
 * no hold of this one.
 */
export async function openURL(address: string, target: '_blank' | '_self' = '_blank'): Promise<boolean> {
  const allowed = allowedAddress(address);
  if (!allowed) return false;
  const place = pathOfOwnLink(allowed) ?? allowed;
  if (target === '_self' || place.startsWith('mailto:')) window.location.assign(place);
  else window.open(place, '_blank', 'noopener,noreferrer');
  return true;
}

/** Takes the user back to the app that sent them here; false when its address is none that may be opened. */
export async function returnToApp(address: unknown): Promise<boolean> {
  const allowed = returnAddress(address);
  if (allowed) window.location.assign(allowed);
  return allowed !== undefined;
}
