/*
 * Gives the navigation the course page, its words, and the features for learning and for sharings
 * that it runs on.
 */
import type { PageModule } from '@/navigation';
import { learnAndEarnFeature } from '../feature';
import { sharingsFeature } from '../sharings/feature';

export { CourseDetailPage as default } from './CourseDetailPage';
export const features: PageModule['features'] = [learnAndEarnFeature, sharingsFeature];
export const words: PageModule['words'] = ['distributors', 'coreStatuses'];
