/** The page of the user's own offers. */
import type { PageModule } from '@/navigation';
import { offerStandingFeature } from '../../offer-editor/standing';
import { offersFeatures } from '../../offers/feature';

export { OffersPage as default } from './OffersPage';
/**
 * `OffersOfType` shows an `OfferPlace` in its rows, which comes from the same module as
 * `offerStandingFeature`; hence that feature beside those of the offers.
 */
export const features = [...offersFeatures, offerStandingFeature];
export const scrolls = true;
export const words: PageModule['words'] = ['p2pOffer', 'p2pTrading'];
