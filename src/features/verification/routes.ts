import type { RoutesMap } from '@/core/location/records';

/** Its pages name each step themselves; the title stands in headers and tabs. */
const verification = {
  access: 'user',
  backgroundColor: 'violet50',
  title: 'main_title_kyc',
  noTitle: true,
  noSEO: true,
} as const;
const about = { noTitle: true, noSEO: true, backgroundColor: 'violet50' } as const;

/** Proving who one is. */
export const routes = {
  'root.kyc': { url: '/kyc', data: { ...verification, noTitle: false } },
  'root.kyc.quota': { url: '/kyc/quota', data: { ...about, title: 'kyc_quota_title' } },
  'root.kyc.faq': { url: '/kyc/faq', data: { ...about, title: 'kyc_faq_title' } },
  'root.verifyBasicDocuments': { url: '/kyc/basic-documents', data: verification },
  'root.verifyAdvancedDocuments': { url: '/kyc/advanced-documents', data: verification },
  'root.verify_ldkyc': { url: '/kyc/liveness', data: verification },
  // Opened on another device, on which nobody has to be signed in.
  'root.verifyLiveness': {
    url: '/kyc/liveness/:token([a-zA-Z0-9]+)',
    data: { ...about, title: 'main_title_kyc' },
  },
  'root.verify_ekyc': { url: '/kyc/ekyc', data: verification },
  'root.phoneVerification': { url: '/kyc/phone', data: verification },
  'root.bankVerification': { url: '/kyc/bank', data: verification },
} satisfies RoutesMap;
