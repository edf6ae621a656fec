/** An offer on its own page. */

import { depositMethodFeatures } from '@/features/wallet/fiat/deposit-method/feature';
import type { PageModule } from '@/navigation';
import { offersFeatures } from '../../feature';

export { DetailsTable } from './DetailsTable';
export { OfferDetailsContainer as default } from './OfferDetailsContainer';

/**
 * The deposit method's features come along because `MissingMoney` lets somebody who is short of
 * money order a deposit right from the offer.
 */
export const features = [...offersFeatures, ...depositMethodFeatures];
export const words: PageModule['words'] = ['p2pOffer', 'p2pTrading', 'coreStatuses'];
export const scrolls = true;
