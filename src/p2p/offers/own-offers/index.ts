/** The page of the user's own offers. */
import type { PageModule } from '@/navigation';
import { offersFeatures } from '../feature';

export { OwnOffers as default } from './OwnOffers';

export const features = offersFeatures;
export const words: PageModule['words'] = ['offerPage'];
