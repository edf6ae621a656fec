/** The page of one product, on which anybody can order it. */
import type { PageModule } from '@/navigation';
import { merchantOrderFeature } from './feature';

export { ProductOrderContainer as default } from './ProductOrderContainer';
export const features = [merchantOrderFeature];
export const words: PageModule['words'] = ['merchant', 'p2pTradeRoom'];
