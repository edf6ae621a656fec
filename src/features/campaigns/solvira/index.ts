/** Solvira: a campaign for women who decide about their own money. */
import type { PageModule } from '@/navigation';
import { handbookFeature } from '../handbook';
import { spinWheelFeature } from '../spin-wheel';

export { SolviraPage as default } from './SolviraPage';
export const features = [handbookFeature, spinWheelFeature];
export const words: PageModule['words'] = ['campaigns', 'company', 'verification'];
