/** Changes a recurring buy. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { scheduleEditFeature } from './feature';

export { RecurringBuyScheduleEditPage as default } from './RecurringBuyScheduleEditPage';
/**
 * The details feature is not needed: the edit routine answers the same fetch action, and the edit
 * slice keeps the result.
 */
export const features: PageModule['features'] = [marketFeature, scheduleEditFeature];
export const words: PageModule['words'] = ['buy', 'p2pTrading', 'wallet'];
