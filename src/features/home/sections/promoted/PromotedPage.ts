/*
 * Offers the container as the page's default export, beside its words.
 */
import type { PageModule } from '@/navigation';

export { PromotedFeatureContainer as default } from './PromotedFeatureContainer';
export const words: PageModule['words'] = ['home'];
