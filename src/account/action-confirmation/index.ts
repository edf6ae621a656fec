/** The one door of all sensitive actions: they wait here until their user has confirmed them. */
import type { PageModule } from '@/navigation';
import { actionConfirmationFeature } from './feature';

export { ActionConfirmationPage as default } from './ActionConfirmationPage';

export const features = [actionConfirmationFeature];
export const words: PageModule['words'] = ['account'];
export const scrolls = true;
