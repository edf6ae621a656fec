import { NOT_FOUND } from '@/core/location/actions';
import { matchAddress } from './address';

/** Whether a path of the site is a page of this app too, and the path as the app takes it. */
export function isAvailablePath(text: string) {
  const path = text.startsWith('/') ? text : `/${text}`;
  return { path, isValid: matchAddress(path).type !== NOT_FOUND };
}
