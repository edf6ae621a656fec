import { biometricsFeature } from '@/core/biometrics/feature';
import { pushFeature } from '@/core/push/feature';
import type { Feature } from '@/core/store';
import { loginFeature } from '@/features/account/login/feature';
import { coreFeatures } from './coreFeatures';

/** What the phone app has from the start, because no page brings it. Everything else comes with the pages. */
export const features: Feature[] = [...coreFeatures, pushFeature, biometricsFeature, loginFeature];
