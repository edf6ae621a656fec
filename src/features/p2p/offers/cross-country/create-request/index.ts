/** The page on which somebody asks to trade in the country whose market is open. */
import type { PageModule } from '@/navigation';
import { createRequestFeature } from './feature';

export { CreateCrossCountryTradeRequest as default } from './CreateCrossCountryTradeRequest';
export { watchCreateCrossCountryTradeRequest } from './routine';
export { createCrossCountryTradeRequest } from './slice';

export const features = [createRequestFeature];
export const words: PageModule['words'] = ['p2pTrading'];
export const scrolls = true;
