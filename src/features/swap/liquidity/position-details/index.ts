/** One of the user's positions in a pool. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { ammPositionDetailsFeature } from './feature';

export { AmmPositionDetailsPage as default } from './AmmPositionDetailsPage';
/**
 * The tests render the page with this same list, beside the session and socket features, so a
 * feature missing here is missing there too.
 */
export const features: PageModule['features'] = [marketFeature, ammPositionDetailsFeature];
export const words: PageModule['words'] = ['swap', 'navigationPhone', 'walletMoney'];
export const scrolls = true;
