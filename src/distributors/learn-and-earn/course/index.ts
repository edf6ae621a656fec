/*
 * Gives the navigation the course page, with the feature and the words it needs.
 */
import type { PageModule } from '@/navigation';
import { learnAndEarnFeature } from '../feature';

export { CourseDetailPage as default } from './CourseDetailPage';
export const features: PageModule['features'] = [learnAndEarnFeature];
export const words: PageModule['words'] = ['distributors', 'statuses'];
