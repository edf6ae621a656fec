/** Proves the phone number of somebody who is about to buy or sell. */

import { phoneVerifyWizardFeature } from '@/features/verification/phone/feature';
import type { PageModule } from '@/navigation';
import { expressFeature } from '../feature';

export { ZorvExpressAddPhoneVerification as default } from './ZorvExpressAddPhoneVerification';
export const features: PageModule['features'] = [phoneVerifyWizardFeature, expressFeature];
export const words: PageModule['words'] = ['verification'];
