import { returnAddress } from '@/platform/allowedAddress';
import type { AccessRequest } from './actions';

/** The address is anybody's: a name has no room for a message that would read as ours. */
const LONGEST_NAME = 40;

const text = (value: unknown) => String(value ?? '').trim() || undefined;

/** Understands the address that an app gives its users; nothing when it does not say which app it is. */
export function readRequest(params: Record<string, unknown>): AccessRequest | undefined {
  const appName = text(params.app_name);
  const address = returnAddress(params.redirect_uri);
  const back = address && URL.canParse(address) ? address : undefined;
  return appName && appName.length <= LONGEST_NAME
    ? { appName, appUserRef: text(params.app_user_ref), redirectUrl: back, redirectUri: back }
    : undefined;
}
