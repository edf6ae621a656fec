/** Sets up a recurring buy. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { scheduleCreateFeature } from './feature';

export { RecurringBuyScheduleCreateForm as default } from './RecurringBuyScheduleCreateForm';
/**
 * Beside the market only creation is wired in: unlike the edit page's feature, this one fetches no
 * saved schedule first.
 */
export const features: PageModule['features'] = [marketFeature, scheduleCreateFeature];
export const words: PageModule['words'] = ['buy', 'p2pTrading', 'wallet'];
