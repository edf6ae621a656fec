/** The way into investments: every coin that can be invested in, with what it costs and how that went. */
import type { PageModule } from '@/navigation';
import { fetchAltcoinListData } from '../actions';
import { altcoinListFeature } from '../feature';

export { InvestScreenList as default } from './InvestScreenList';
export const features: PageModule['features'] = [altcoinListFeature];
export const words: PageModule['words'] = ['invest', 'home'];
export const scrolls = true;
export const refresh: PageModule['refresh'] = (_match, refreshingScreen) => fetchAltcoinListData({ refreshingScreen });
