/*
 * Joins the wizard's slice with its routine, so that whoever needs the wizard loads both.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchPhoneVerifyWizard } from './routine';
import { phoneVerifyWizard } from './slice';

export const phoneVerifyWizardFeature: Feature = {
  slices: [phoneVerifyWizard],
  routines: { watchPhoneVerifyWizard: untilLogout(watchPhoneVerifyWizard) },
};
