/*
 * Makes the chain introduction a page module, with its view as default export and the 'landings'
 * words it needs.
 */
import type { PageModule } from '@/navigation';

export { ChainIntroductionView as default } from './ChainIntroductionView';
export const words: PageModule['words'] = ['landings'];
export const scrolls = true;
