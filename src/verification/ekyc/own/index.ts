/** Proving who one is with the app's own camera: a document, or what is typed of it, and then one's face. */
export { EkycFlowView } from './EkycFlowView';
export { useKycContext } from './kycContext';
