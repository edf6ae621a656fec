/*
 * Gives the navigation this page as the default export, with the features and word groups it
 * names.
 */
import type { PageModule } from '@/navigation';
import { documentWizardFeature } from '../../documents/wizard';
import { livenessFeature } from '../feature';

export { VerifyWithLdkyc as default } from './VerifyWithLdkyc';
export const features = [documentWizardFeature, livenessFeature];
export const words: PageModule['words'] = ['identity', 'statuses'];
