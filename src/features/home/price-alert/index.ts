/** Price alerts: tell me when a coin costs this much. */
import type { PageModule } from '@/navigation';
import { priceAlertFeature } from './feature';

export { PriceAlertContainer as default } from './PriceAlertContainer';

export const features = [priceAlertFeature];
export const words: PageModule['words'] = ['home', 'navigationPhone', 'wallet'];
