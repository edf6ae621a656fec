/** The front page of both faces. */
import type { PageModule } from '@/navigation';
import { coinListFeature } from '../coin-list/feature';

export { HomeChooser as default } from './HomeChooser';
export const features: PageModule['features'] = [coinListFeature];
export const words: PageModule['words'] = ['home'];
