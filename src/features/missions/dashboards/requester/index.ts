/** What somebody offers to others, and the missions that people do for them. */
import type { PageModule } from '@/navigation';
import { requesterDashboardFeature } from './feature';

export { RequesterDashboardPage as default } from './RequesterDashboardPage';
export const features = [requesterDashboardFeature];
export const scrolls = true;
export const words: PageModule['words'] = ['missions', 'coreStatuses'];
