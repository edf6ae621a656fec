/*
 * Gives the navigation the submit page as default export, with its feature and word groups.
 */
import type { PageModule } from '@/navigation';
import { submitPostFeature } from './feature';

export { SubmitPost as default } from './SubmitPost';
export const features: PageModule['features'] = [submitPostFeature];
export const words: PageModule['words'] = ['forum', 'files'];
