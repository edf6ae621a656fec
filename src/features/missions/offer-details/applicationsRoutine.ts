/*
 * Carries out the requests about applications: it calls the server and puts the result or the
 * failure back as an action for the slice. Both workers catch their own errors, so a failed
 * request doesn't end the watching.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, postOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { MissionOfferApplication } from '../records';
import {
  commandApplication,
  commandApplicationError,
  commandApplicationSuccess,
  loadApplications,
  loadApplicationsError,
  loadApplicationsSuccess,
} from './actions';

const PATH = '/api/v1/mission_offer_applications';

interface Answer {
  mission_offer_applications: MissionOfferApplication[];
}

export function* watchMissionOfferApplications() {
  // A newer load cancels an older one, so a late answer for the last offer can't fill the list of
  // this one.
  yield* takeLatest(loadApplications, load);
  // A command that comes while another is under way is dropped, not queued.
  yield* takeLeading(commandApplication, carryOut);
}

function* load({ payload: { id } }: ActionOf<typeof loadApplications>) {
  try {
    const answer = yield* call(get<Answer>, PATH, { mission_offer_id: id });
    yield* put(loadApplicationsSuccess({ applications: answer.mission_offer_applications }));
  } catch (error) {
    yield* put(loadApplicationsError({ message: failureOf(error).message }));
  }
}

function* carryOut({ payload: { id, command } }: ActionOf<typeof commandApplication>) {
  try {
    const application = yield* postOnce<MissionOfferApplication>(`${PATH}/${segment(id)}/${command}`, {});
    yield* put(commandApplicationSuccess({ application, command }));
  } catch (error) {
    // Without this the slice would keep the command as running.
    yield* put(commandApplicationError());
    noticeError(failureOf(error).message);
  }
}
