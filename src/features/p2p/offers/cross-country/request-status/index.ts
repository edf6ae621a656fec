/** The page that tells what became of the request to trade in a country, as it happens. */
import type { PageModule } from '@/navigation';
import { requestStatusFeature } from './feature';

export { CrossCountryTradeRequestStatus as default } from './CrossCountryTradeRequestStatus';
export { watchCrossCountryTradeRequest } from './routine';
export { crossCountryTradeRequest } from './slice';

export const features = [requestStatusFeature];
export const words: PageModule['words'] = ['p2pTrading'];
export const scrolls = true;
