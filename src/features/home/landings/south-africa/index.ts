/*
 * Exposes the South African landing page with the shared landing features and its word groups.
 */
import type { PageModule } from '@/navigation';
import { landingFeatures } from '../feature';

export { ZAMarketContainer as default } from './ZAMarketContainer';
export const features = landingFeatures;
export const words: PageModule['words'] = ['homeLandings', 'home', 'swap', 'wallet'];
