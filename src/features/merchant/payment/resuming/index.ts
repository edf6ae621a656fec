/** For the pages on which people prove who they are: the way back to a payment that waited for it. */
export { merchantPaymentFeature } from '../feature';
export { PendingChargeResumingDialog } from './PendingChargeResumingDialog';
