/** The user's recurring buys. */
import { marketFeature } from '@/core/market/feature';
import type { PageModule } from '@/navigation';
import { scheduleDetailsFeature } from '../details/feature';
import { loadSchedules } from './actions';
import { schedulesListFeature } from './feature';

export { RecurringBuyPage as default } from './RecurringBuyPage';
/**
 * The details feature is here too: the list's saga passes each live change on with
 * `onUpdateScheduleDetail`.
 */
export const features: PageModule['features'] = [marketFeature, schedulesListFeature, scheduleDetailsFeature];
export const scrolls = true;
export const words: PageModule['words'] = ['buy', 'swap'];
/**
 * Gives neither page nor scope, so the saga loads page 1 of the scope loaded last, or of the
 * ongoing one.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadSchedules({ refreshingScreen });
