/** Sets up a recurring buy. */
import type { PageModule } from '@/navigation';
import { scheduleCreateFeature } from './feature';

export { RecurringBuyScheduleCreateForm as default } from './RecurringBuyScheduleCreateForm';
export const features: PageModule['features'] = [scheduleCreateFeature];
export const words: PageModule['words'] = ['buy', 'p2pTrading', 'wallet'];
