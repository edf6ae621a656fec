/*
 * Maps the names of the account's states to their addresses and to the data that goes with each
 * page. Most entries under /settings share one data object, and the others spell out their own or
 * spread the shared access rule and add flags to it. Ids limited to [0-9]+ match digits only:
 * /action/12/deny fits, /action/abc/deny does not. The verify_token of sell orders is optional, so
 * its page must also handle an address without one. The satisfies check at the end tests the map
 * against RoutesMap yet keeps the exact keys in its type.
 */
import type { RoutesMap } from '@/core/location/records';

/**
 * The const assertion keeps access as the literal 'user' rather than a plain string. Entries
 * spread this object, so a change here reaches each of them.
 */
const forUsers = { access: 'user' } as const;
/**
 * One object serves many pages, so a title changed here changes for all of them. A page that needs
 * its own title gets its own data, as app_authorizations does.
 */
const settings = { access: 'user', title: 'settings_title' } as const;

/** Everything a user can set for their own account, and its overview. */
export const routes = {
  'root.settings': { url: '/settings', data: settings },
  'root.settings.authenticator': { url: '/settings/authenticator', data: settings },
  'root.settings.touch_id': { url: '/settings/touch_id', data: settings },
  'root.settings.lost_touch_id': { url: '/settings/touch_id/recovery', data: settings },
  'root.settings.profile': { url: '/settings/profile', data: settings },
  'root.settings.notification': { url: '/settings/notification', data: settings },
  'root.settings.trusted_devices': { url: '/settings/trusted_devices', data: settings },
  'root.settings.blacklist': { url: '/settings/blacklist', data: settings },
  'root.settings.recent_used_ips': { url: '/settings/recent_used_ips', data: settings },
  'root.settings.close_my_account': { url: '/settings/close_my_account', data: settings },
  'root.settings.deactivate_my_account': { url: '/settings/deactivate_my_account', data: settings },
  'root.settings.referral_code': { url: '/settings/referral_code', data: settings },
  'root.settings.api_key': { url: '/settings/api_key', data: settings },
  'root.settings.vpn_access': { url: '/settings/vpn_access', data: settings },
  'root.settings.device_management': { url: '/settings/device_management', data: settings },
  'root.settings.anti_phishing_code': { url: '/settings/anti_phishing_code', data: settings },
  'root.settings.saved_addresses': { url: '/settings/saved-addresses', data: settings },
  'root.settings.app_authorizations': {
    url: '/settings/app_authorizations',
    data: { access: 'user', title: 'app_authorization' },
  },
  'root.actionConfirmationDeny': { url: '/action/:id([0-9]+)/deny', data: { ...forUsers, leadsOn: true } },
  'root.dashboard': { url: '/dashboard', data: { ...forUsers, title: 'dashboard_overall' } },
  'root.rateOurApp': { url: '/rate-our-app', data: { noSEO: true } },
  'root.googleOauthCallback': { url: '/login/oauth/google-callback', data: { leadsOn: true, noTitle: true } },
  'root.actionConfirmationConfirm': { url: '/action/:id([0-9]+)/confirm', data: forUsers },
  'root.actionConfirmationRedirect': { url: '/action/:id([0-9]+)/redirect', data: { ...forUsers, leadsOn: true } },
  'root.actionVerificationCancel': { url: '/action_verifications/:id/cancel', data: { ...forUsers, leadsOn: true } },
  'root.sellOrders': {
    url: '/sell_orders/confirm/:verify_token?',
    data: { title: 'verify', noTitle: true, leadsOn: true },
  },
  'root.apiKeyProceed': {
    url: '/api-key-proceed',
    data: { title: 'main_title_generate_api_key_proceed', noTitle: true },
  },
  'root.appAuthorize': { url: '/app-authorize', data: forUsers },
} satisfies RoutesMap;
