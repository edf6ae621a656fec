import type { PageList } from '@/navigation/router/pageList';

/** The settings and their pages. Each page stands in `SettingsLayout`. */
export const pages: PageList = {
  'root.settings': () => import('.'),
  'root.settings.authenticator': () => import('./authenticator'),
  'root.settings.touch_id': () => import('./touch-id'),
  'root.settings.lost_touch_id': () => import('./lost-touch-id'),
  'root.settings.profile': () => import('./profile'),
  'root.settings.referral_code': () => import('./referral-code'),
  'root.settings.anti_phishing_code': () => import('./anti-phishing-code'),
  'root.settings.notification': () => import('./notification'),
  'root.settings.vpn_access': () => import('./vpn-access'),
  'root.settings.blacklist': () => import('./blacklist'),
  'root.settings.recent_used_ips': () => import('./recent-ips'),
  'root.settings.device_management': () => import('./device-management'),
  'root.settings.saved_addresses': () => import('@/features/wallet/coin/saved-addresses'),
  'root.settings.trusted_devices': () => import('./trusted-devices'),
  'root.settings.deactivate_my_account': () => import('./deactivate-account'),
  'root.settings.close_my_account': () => import('./close-account'),
  'root.settings.api_key': () => import('./api-key'),
  'root.apiKeyProceed': () => import('./api-key/proceed'),
  'root.settings.app_authorizations': () => import('./app-authorizations'),
};
