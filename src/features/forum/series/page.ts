/** The page of one series. */
import type { PageModule } from '@/navigation';
import { postInteractionsFeature } from '../likes';
import { postSeriesFeature } from './feature';

export { SeriesDetailsContainer as default } from './SeriesDetailsContainer';
/**
 * The posts of a series live in the series feature's own slice, so the feature of the group lists
 * is not needed here.
 */
export const features: PageModule['features'] = [postSeriesFeature, postInteractionsFeature];
export const words: PageModule['words'] = ['forum'];
