/** Proving who one is to an outside provider, or with the app's own camera: a page that also stands in other features. */
import { selfContained } from '../selfContained';
import { ekycPageFeatures } from './feature';
import type { EkycProps } from './records';

export { watchAccountVerifyWithEKyc } from './routine';
export { verifyWithEKyc } from './slice';

export const AccountVerifyWithEKyc = selfContained<EkycProps>(
  ekycPageFeatures,
  async () => (await import('./provider/AccountVerifyWithEKyc')).AccountVerifyWithEKyc,
);
