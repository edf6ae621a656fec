/** The missions that somebody works on. */
import type { PageModule } from '@/navigation';
import { taskerDashboardFeature } from './feature';

export { TaskerDashboard as default } from './TaskerDashboard';
export const features = [taskerDashboardFeature];
export const words: PageModule['words'] = ['missions'];
