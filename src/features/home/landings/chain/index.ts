/*
 * Hands the chain's introduction to the router, with its words.
 */
import type { PageModule } from '@/navigation';

export { ChainIntroductionView as default } from './ChainIntroductionView';
export const words: PageModule['words'] = ['homeLandings'];
export const scrolls = true;
