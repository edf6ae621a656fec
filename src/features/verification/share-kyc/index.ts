/** People who came from a partner's wallet can have the result of their verification sent back there. */
export { SHARE_KYC_STATUSES, type ShareKycStatus } from './records';
export { ShareKycResultPage } from './ShareKycResultPage';
export { useShareKycResultStatus } from './useShareKycResultStatus';
export { type ShareKycProps, withShareKycResult } from './withShareKycResult';
