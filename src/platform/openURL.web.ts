import { allowedAddress, pathOfOwnLink } from './allowedAddress';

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
