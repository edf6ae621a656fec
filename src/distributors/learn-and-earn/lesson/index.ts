/*
 * Gives the navigation the lesson page, with the feature and the words it needs.
 */
import type { PageModule } from '@/navigation';
import { learnAndEarnFeature } from '../feature';

export { LessonDetailPage as default } from './LessonDetailPage';
export const features: PageModule['features'] = [learnAndEarnFeature];
export const words: PageModule['words'] = ['distributors', 'statuses'];
