/** What somebody is asked to pay, for whoever has the link: nobody has to sign in to read it. */
import type { PageModule } from '@/navigation';
import { merchantConfirmationFeature } from './feature';

export { PaymentConfirmationPage as default } from './PaymentConfirmationPage';
export const features = [merchantConfirmationFeature];
export const words: PageModule['words'] = ['merchant', 'p2pTradeRoom', 'coreStatuses'];
