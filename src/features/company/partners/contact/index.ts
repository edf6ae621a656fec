import type { PageModule } from '@/navigation';
import { partnersFeature } from '../feature';

/** Where somebody writes who would like to work with the operator. */
export { PartnersContact as default } from './PartnersContact';
export const features = [partnersFeature];
export const words: PageModule['words'] = ['company'];
