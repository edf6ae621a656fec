/** The one door of all sensitive actions: they wait here until their user has confirmed them. */
import { biometricsFeature } from '@/core/biometrics/feature';
import type { PageModule } from '@/navigation';
import { apiKeysFeature } from '../settings/api-key/feature';
import { actionConfirmationFeature } from './feature';

export { ActionConfirmationPage as default } from './ActionConfirmationPage';

// The answer to a confirmation may hold what is told only once: its feature has to be there, whatever page came before.
export const features = [biometricsFeature, actionConfirmationFeature, apiKeysFeature];
export const words: PageModule['words'] = ['account'];
export const scrolls = true;
