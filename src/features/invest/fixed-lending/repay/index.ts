/** A loan is paid back, in part or whole. */
import type { PageModule } from '@/navigation';
import { fixedLendingFeature } from '../feature';

export { RepayContainer as default } from './RepayContainer';
export const features = [fixedLendingFeature];
export const words: PageModule['words'] = ['invest', 'wallet', 'navigationPhone'];
