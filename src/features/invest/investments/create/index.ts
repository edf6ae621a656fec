/** Starts an investment in one coin, with one's own money alone or with as much again lent by the exchange. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { coinArticlesFeature } from '../articles/feature';
import { altcoinListFeature } from '../coins/feature';

export { InvestmentCreateContainer as default } from './InvestmentCreateContainer';
export const features: PageModule['features'] = [marketFeature, altcoinListFeature, coinArticlesFeature];
export const words: PageModule['words'] = ['invest', 'swap', 'wallet'];
export const scrolls = true;
