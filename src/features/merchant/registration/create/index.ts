/** Somebody with a business asks to take payments. */
import type { PageModule } from '@/navigation';
import { merchantRegistrationFeature } from '../feature';

export { RegistrationCreatePage as default } from './RegistrationCreatePage';
export const features = [merchantRegistrationFeature];
export const words: PageModule['words'] = ['merchant', 'p2pTrading'];
