/** Proving who one is to an outside provider, or with the app's own camera: a page that also stands in other features. */
import { selfContained } from '../selfContained';
import { ekycPageFeatures } from './feature';
import type { EkycProps } from './records';

export { AccountVerifyWithEKyc } from './AccountVerifyWithEKyc';
export { watchAccountVerifyWithEKyc } from './routine';
export { verifyWithEKyc } from './slice';

/** A button that opens the page above in a sheet. */
export const VantorixEkyc = selfContained<EkycProps>(
  ekycPageFeatures,
  async () => (await import('./own/VantorixEkyc')).VantorixEkyc,
);
