import { type Feature, untilLogout } from '@/core/store';
import { documentWizardFeature } from '../documents/wizard';
import { authVersionFeature } from '../version-gate';
import { watchAccountVerifyWithEKyc } from './routine';
import { verifyWithEKyc } from './slice';

export const ekycFeature: Feature = {
  slices: [verifyWithEKyc],
  routines: { verifyWithEKyc: untilLogout(watchAccountVerifyWithEKyc) },
};

/** With what the page around the check needs. */
export const ekycPageFeatures = [ekycFeature, documentWizardFeature, authVersionFeature];
