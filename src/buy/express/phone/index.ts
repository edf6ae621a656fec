/** Proves the phone number of somebody who is about to buy or sell. */
import type { PageModule } from '@/navigation';
import { phoneVerifyWizardFeature } from '@/verification/phone/feature';
import { expressFeature } from '../feature';

export { ZorvExpressAddPhoneVerification as default } from './ZorvExpressAddPhoneVerification';
export const features: PageModule['features'] = [phoneVerifyWizardFeature, expressFeature];
export const words: PageModule['words'] = ['identity'];
