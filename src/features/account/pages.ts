import type { PageList } from '@/navigation/router/pageList';
import { pages as settings } from './settings/pages';

/** Getting in, getting out, and what one agrees to. */
export const pages: PageList = {
  ...settings,
  'root.login': () => import('./login/landing'),
  'root.login_proceed': () => import('./login/proceed'),
  'root.login_token': () => import('./login/token'),
  'root.login_username': () => import('./login/username'),
  'root.login_referral': () => import('./login/referral'),
  'root.login_referral_join': () => import('./login/referral-join'),
  'root.login_registration_complete': () => import('./login/registration-complete'),
  'root.googleOauthCallback': () => import('./login/google-callback'),
  'root.policy_default': () => import('./policy'),
  'root.policy_merchants': () => import('./policy'),
  'root.policy': () => import('./policy'),
  'root.logout': () => import('./logout'),
  'root.actionConfirmationConfirm': () => import('./action-confirmation'),
  'root.actionConfirmationRedirect': () => import('./action-confirmation/redirect'),
  'root.actionConfirmationDeny': () => import('./action-confirmation/deny'),
  'root.rateOurApp': () => import('./rate-our-app'),
  'root.sellOrders': () => import('./sell-orders'),
  'root.actionVerificationCancel': () => import('./action-confirmation/cancel'),
  'root.dashboard': () => import('./dashboard-overview'),
  'root.appAuthorize': () => import('./app-authorize'),
};
