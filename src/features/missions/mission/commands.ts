import type { ActionCreator } from '@/core/store';
import type { MissionStatus } from '../records';
import {
  type Asked,
  type Command,
  cancelMission,
  completeMission,
  reportMission,
  requestChangesForMission,
  reviewMission,
} from './actions';

interface Step {
  asked: ActionCreator<[Asked], Asked>;
  /** Of the request, after the mission's own. */
  path: string;
  leadsTo?: MissionStatus;
}

/** What can be done with a mission that was started. */
export const steps: Record<Exclude<Command, 'create'>, Step> = {
  review: { asked: reviewMission, path: 'request_review', leadsTo: 'reviewing' },
  requestChanges: { asked: requestChangesForMission, path: 'request_changes', leadsTo: 'changes_requested' },
  complete: { asked: completeMission, path: 'complete', leadsTo: 'completed' },
  cancel: { asked: cancelMission, path: 'cancel', leadsTo: 'cancelled' },
  // Our support team decides what follows.
  report: { asked: reportMission, path: 'report' },
};
