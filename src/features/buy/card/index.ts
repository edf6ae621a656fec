/** Buying coin with a card, at a partner of the exchange. */
import type { PageModule } from '@/navigation';
import { cardPurchaseFeature } from './feature';

export { SimplexCreateContainer as default } from './SimplexCreateContainer';
export const features = [cardPurchaseFeature];
export const words: PageModule['words'] = ['buy', 'wallet'];
