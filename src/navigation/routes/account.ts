/*
 * Holds a plain table from state names to address patterns and page settings; no entry has a
 * redirect step. Settings that several pages share stand in constants and are spread into the
 * entries; where a key occurs twice the later one wins, which is how "/kyc" turns `noTitle` off
 * again. A pattern has to fit the whole path behind area and market, so "/kyc" does not take
 * "/kyc/quota", while "/logout/:token?" fits with and without a token. `satisfies` checks the
 * entries and still keeps the exact state names in the type.
 */
import type { RoutesMap } from '@/core/location/records';

/**
 * Used as it is, or spread where an entry adds `leadsOn`; the spread makes a new object, so the
 * shared one stays unchanged.
 */
const forUsers = { access: 'user' } as const;
/** Its pages name each step themselves; the title stands in headers and tabs. */
const verification = {
  access: 'user',
  backgroundColor: 'violet50',
  title: 'main_title_kyc',
  noTitle: true,
  noSEO: true,
} as const;
/**
 * Names neither access nor title, unlike the settings above: the quota, the questions and the
 * liveness check with a token each add a title and carry no access setting.
 */
const aboutVerification = { noTitle: true, noSEO: true, backgroundColor: 'violet50' } as const;
/**
 * Has to stay without an access key: entries spread it after their own access, so one here would
 * override the 'user' of "/registration-complete".
 */
const login = { title: 'log_in', noTitle: true, noSEO: true } as const;
/** Its one-time token is used up once somebody is signed in: nobody goes back there. */
const stepOfLogin = { access: 'anonymous', ...login } as const;

/** Signing in and out, confirmations, notifications and identity. */
export const accountRoutes = {
  'root.login': { url: '/login', data: { access: 'anonymous', title: 'log_in', noTitle: true } },
  'root.login_token': { url: '/login/:login_token([a-zA-Z0-9]+)', data: { leadsOn: true, ...login } },
  'root.login_proceed': { url: '/login-proceed', data: stepOfLogin },
  'root.login_username': { url: '/login-username', data: stepOfLogin },
  'root.login_registration_complete': { url: '/registration-complete', data: { access: 'user', ...login } },
  'root.login_referral': { url: '/login-referral', data: stepOfLogin },
  'root.login_referral_join': { url: '/join/:referral_code', data: { leadsOn: true, ...login } },
  'root.googleOauthCallback': { url: '/login/oauth/google-callback', data: { leadsOn: true, noTitle: true } },
  'root.logout': { url: '/logout/:token?', data: { leadsOn: true, noSEO: true } },
  'root.actionConfirmationConfirm': { url: '/action/:id([0-9]+)/confirm', data: forUsers },
  'root.actionConfirmationRedirect': { url: '/action/:id([0-9]+)/redirect', data: { ...forUsers, leadsOn: true } },
  'root.actionVerificationCancel': { url: '/action_verifications/:id/cancel', data: { ...forUsers, leadsOn: true } },
  'root.sellOrders': {
    url: '/sell_orders/confirm/:verify_token?',
    data: { title: 'verify', noTitle: true, leadsOn: true },
  },
  'root.apiKeyProceed': { url: '/api-key-proceed', data: { title: 'main_title_generate_api_key_proceed' } },
  'root.appAuthorize': { url: '/app-authorize', data: forUsers },
  'root.notifications': {
    url: '/notifications',
    data: { access: 'user', noSEO: true, title: 'cano_title_root_notifications', noTitle: true },
    reloadOnSearch: false,
  },

  'root.kyc': { url: '/kyc', data: { ...verification, noTitle: false } },
  'root.kyc.quota': { url: '/kyc/quota', data: { ...aboutVerification, title: 'kyc_quota_title' } },
  'root.kyc.faq': { url: '/kyc/faq', data: { ...aboutVerification, title: 'kyc_faq_title' } },
  'root.verifyBasicDocuments': { url: '/kyc/basic-documents', data: verification },
  'root.verifyAdvancedDocuments': { url: '/kyc/advanced-documents', data: verification },
  'root.verify_ldkyc': { url: '/kyc/liveness', data: verification },
  // Opened on another device, on which nobody has to be signed in.
  'root.verifyLiveness': {
    url: '/kyc/liveness/:token([a-zA-Z0-9]+)',
    data: { ...aboutVerification, title: 'main_title_kyc' },
  },
  'root.verify_ekyc': { url: '/kyc/ekyc', data: verification },
  'root.phoneVerification': { url: '/kyc/phone', data: verification },
  'root.bankVerification': { url: '/kyc/bank', data: verification },
  'root.createUnblockBalanceRequest': {
    url: '/create-unblock-balance-request',
    data: { access: 'user', noTitle: true },
  },
} satisfies RoutesMap;
