import type { PageList } from '@/navigation/router/pageList';

/** Where people prove who they are. */
export const pages: PageList = {
  'root.verifyBasicDocuments': () => import('./documents/basic'),
  'root.verifyAdvancedDocuments': () => import('./documents/advanced'),
  'root.kyc': () => import('./status'),
  'root.kyc.quota': () => import('./about/quota'),
  'root.kyc.faq': () => import('./about/faq'),
  'root.bankVerification': () => import('./bank/page'),
  'root.phoneVerification': () => import('./phone/page'),
  'root.verify_ekyc': () => import('./ekyc/page'),
  'root.verify_ldkyc': () => import('./liveness/page'),
  'root.verifyLiveness': () => import('./liveness/challenge'),
};
