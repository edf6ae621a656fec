/** Somebody offers a mission, and sets aside the price for everybody who may do it. */
import type { PageModule } from '@/navigation';
import { createMissionOfferFeature } from './feature';

export { CreateMissionOfferPage as default } from './CreateMissionOfferPage';
export const features = [createMissionOfferFeature];
export const words: PageModule['words'] = ['missions', 'p2pTradeRoom', 'files'];
