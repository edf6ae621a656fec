/*
 * Makes the fund landing a page module, with its view as default export and the 'home' words.
 */
import { altcoinListFeature } from '@/invest/altcoin-list';
import type { PageModule } from '@/navigation';

export { FundLandingView as default } from './FundLandingView';
/**
 * The coin cards read their weekly prices from the altcoin list, so the page brings that feature
 * along.
 */
export const features = [altcoinListFeature];
export const words: PageModule['words'] = ['home'];
