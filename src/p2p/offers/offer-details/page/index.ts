/** An offer on its own page. */
import type { PageModule } from '@/navigation';
import { depositMethodFeatures } from '../../deposit-method/feature';
import { offersFeatures } from '../../feature';

export { DetailsTable } from './DetailsTable';
export { OfferDetailsContainer as default } from './OfferDetailsContainer';

/**
 * The page brings the deposit features along, beside those of the offers.
 */
export const features = [...offersFeatures, ...depositMethodFeatures];
/**
 * Unlike the market's first page, this one names groups of words that it needs.
 */
export const words: PageModule['words'] = ['offerPage', 'trading'];
export const scrolls = true;
