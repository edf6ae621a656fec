/*
 * Gives the navigation the view, the feature behind it and the words it shows.
 */
import type { PageModule } from '@/navigation';
import { mlmInvitationFeature } from './feature';

export { MlmInvitationView as default } from './MlmInvitationView';
export const features: PageModule['features'] = [mlmInvitationFeature];
export const words: PageModule['words'] = ['distributors'];
