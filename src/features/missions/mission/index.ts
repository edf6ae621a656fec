/** A mission at work: how it stands, what its two people write, and what each of them can do next. */
import type { PageModule } from '@/navigation';
import { missionHistoryFeature } from '../history/feature';
import { missionMessagesFeature } from '../messages/feature';
import { loadMission } from './actions';
import { missionFeature } from './feature';

export { MissionPage as default } from './MissionPage';
export const features = [missionFeature, missionMessagesFeature, missionHistoryFeature];
export const words: PageModule['words'] = ['missions', 'coreStatuses', 'p2pTrading'];
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  loadMission({ id, refreshingScreen });
