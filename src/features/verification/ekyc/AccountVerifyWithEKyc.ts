import { selfContained } from '../selfContained';
import { ekycPageFeatures } from './feature';
import type { EkycProps } from './records';

export const AccountVerifyWithEKyc = selfContained<EkycProps>(
  ekycPageFeatures,
  async () => (await import('./provider/AccountVerifyWithEKyc')).AccountVerifyWithEKyc,
);
