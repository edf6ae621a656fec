import type { RoutesMap } from '@/core/location/records';

const login = { title: 'log_in', noTitle: true, noSEO: true } as const;
/** Its one-time token is used up once somebody is signed in: nobody goes back there. */
const stepOfLogin = { access: 'anonymous', ...login } as const;
const policy = { title: 'footer_legal_policy', noTitle: true } as const;

/** Signing in and out, confirmations and rules. */
export const firstRoutes = {
  'root.login': { url: '/login', data: { access: 'anonymous', title: 'log_in', noTitle: true } },
  'root.login_token': { url: '/login/:login_token([a-zA-Z0-9]+)', data: { leadsOn: true, ...login } },
  'root.login_proceed': { url: '/login-proceed', data: stepOfLogin },
  'root.login_username': { url: '/login-username', data: stepOfLogin },
  'root.login_registration_complete': {
    url: '/registration-complete',
    data: { access: 'user', ...login, title: 'tab_account' },
  },
  'root.login_referral': { url: '/login-referral', data: stepOfLogin },
  'root.login_referral_join': { url: '/join/:referral_code', data: { leadsOn: true, ...login } },
  'root.logout': { url: '/logout/:token?', data: { leadsOn: true, noSEO: true } },
  'root.policy_default': { url: '/policy/:login_token([a-zA-Z0-9]+)?', data: policy },
  // Merchants agree to the same terms. The address stands in contracts and mails.
  'root.policy_merchants': { url: '/merchant-terms-of-use', data: policy },
  'root.policy': {
    url: '/policy-:page(terms|privacy|trading|api|aml)/:login_token([a-zA-Z0-9]+)?',
    data: policy,
  },
} satisfies RoutesMap;
