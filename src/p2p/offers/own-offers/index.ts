/** The page of the user's own offers. */
import type { PageModule } from '@/navigation';
import { marketFeatures } from '../marketFeatures';

export { OwnOffers as default } from './OwnOffers';

export const features = marketFeatures;
export const words: PageModule['words'] = [];
