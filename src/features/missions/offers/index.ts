/** Small jobs that people pay for, for everybody who looks for one. */
import type { PageModule } from '@/navigation';
import { missionOffersFeature } from './feature';

export { MissionOffersView as default } from './MissionOffersView';
export const features = [missionOffersFeature];
export const words: PageModule['words'] = ['missions'];
