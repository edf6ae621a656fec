/** A loan is paid back, in part or whole. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { fixedLendingFeature } from '../feature';

export { RepayContainer as default } from './RepayContainer';
export const features = [marketFeature, fixedLendingFeature];
export const words: PageModule['words'] = ['invest', 'wallet', 'phone'];
