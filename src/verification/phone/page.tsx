/** The page that proves a phone number. */
import type { PageModule, PageProps } from '@/navigation';
import { phoneVerifyWizardFeature } from './feature';
import { PhoneVerifyWizard } from './PhoneVerifyWizard';

/**
 * Only the purpose 'create_trade' in the route brings the words about a transaction; another
 * value, or none, gives the plain wizard.
 */
export default function PhoneVerificationPage({ match }: PageProps) {
  return <PhoneVerifyWizard forTransaction={match.params.purpose === 'create_trade'} />;
}
export const features = [phoneVerifyWizardFeature];
export const words: PageModule['words'] = ['identity'];
