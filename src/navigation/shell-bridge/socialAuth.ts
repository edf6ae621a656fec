import { host } from '@/platform/host';
import { invokeShell } from './invokeShell';

/** Other companies let nobody sign in inside a web view, so the phone app does it. Gives the company's token. */
export async function socialAuth(provider: string) {
  if (!host.isOauthOnMobileSupported) throw new Error('Not supported oauth on mobile app yet!');
  const token = JSON.parse(await invokeShell('SOCIAL_AUTH', { provider }, true));
  if (!token || Object.keys(token).length === 0) throw new Error('Response OAuth from Mobile is invalid');
  // Whoever closes the company's window knows why nothing happened; the website has another word for it.
  const cancelled = token.error === 'CANCELLED' && { error: 'popup_closed_by_user' };
  if (token.error) throw Object.assign(new Error(token.error), cancelled);
  switch (provider.toUpperCase()) {
    case 'GOOGLE':
      return { google_token: token.google_token };
    case 'FACEBOOK':
      return { facebook_token: token.facebook_token };
    case 'APPLE':
      return { apple_token: token.apple_token };
    default:
      throw new Error('Unknown OAuth Provider');
  }
}
