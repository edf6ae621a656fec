/** One recurring buy of the user. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { buyingHistoryFeature } from '../history';
import { schedulesListFeature } from '../list/feature';
import { statusUpdatingFeature } from '../status';
import { fetchScheduleDetail } from './actions';
import { scheduleDetailsFeature } from './feature';

export { RecurringBuyScheduleDetailsPage as default } from './RecurringBuyScheduleDetailsPage';
/**
 * The list's feature comes along because this page subscribes to schedule changes through the
 * list's actions.
 */
export const features: PageModule['features'] = [
  marketFeature,
  schedulesListFeature,
  scheduleDetailsFeature,
  buyingHistoryFeature,
  statusUpdatingFeature,
];
export const words: PageModule['words'] = ['buy', 'swap'];
/**
 * The ordinary fetch with refreshingScreen added. As the id is the same, the schedule on display
 * stays until the answer comes.
 */
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  fetchScheduleDetail({ id, refreshingScreen });
