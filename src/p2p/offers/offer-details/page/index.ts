/** An offer on its own page. */
import type { PageModule } from '@/navigation';
import { offersFeatures } from '../../feature';

export { DetailsTable } from './DetailsTable';
export { OfferDetailsContainer as default } from './OfferDetailsContainer';

export const features = offersFeatures;
export const words: PageModule['words'] = ['offerPage', 'trading'];
export const scrolls = true;
