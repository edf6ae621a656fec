/** Proving who one is to an outside provider, or with the app's own camera: a page that also stands in other features. */
import { selfContained } from '../selfContained';
import { ekycPageFeatures } from './feature';
import type { EkycProps } from './records';

export { AccountVerifyWithEKyc } from './AccountVerifyWithEKyc';
export { watchAccountVerifyWithEKyc } from './routine';
export { verifyWithEKyc } from './slice';

/** The way into the own camera, as a step of another feature. */
export const EkycEntry = selfContained<EkycProps>(
  ekycPageFeatures,
  async () => (await import('./own/EkycEntry')).EkycEntry,
);

/** The button of it alone: the page above opens in a sheet. */
export const VantorixEkyc = selfContained<EkycProps>(
  ekycPageFeatures,
  async () => (await import('./own/VantorixEkyc')).VantorixEkyc,
);
