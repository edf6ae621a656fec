/*
 * Carries out the two requests of the recovery form: one fetches the text for the sheet, the other
 * posts the removal request. Both report their end to the slice through actions, and a new request
 * is also added to the user's record.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, postOnce } from '@/core/http';
import { selectCurrentUserActionVerifications, updateUser } from '@/core/session';
import type { ActionVerification } from '@/core/session/records';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  loadInstruction,
  loadInstructionError,
  loadInstructionSuccess,
  requestRemoval,
  requestRemovalFinish,
} from './actions';
import { recovery } from './slice';

const path = '/api/v1/action_verifications';

export const watchRecovery = untilLogout(function* () {
  // A reload cancels the load before it, so an older answer can't replace a newer one.
  yield* takeLatest(loadInstruction, load);
  // Presses during a running request are dropped, not queued.
  yield* takeLeading(requestRemoval, send);
});

function* load() {
  try {
    const answer = yield* call(get<{ hand_written_content: string }>, `${path}/instruction`);
    yield* put(loadInstructionSuccess(answer.hand_written_content));
  } catch (error) {
    failureOf(error); // the page offers to try again
    yield* put(loadInstructionError());
  }
}

function* send({ payload }: ActionOf<typeof requestRemoval>) {
  // Taken from the store, so what is sent is the text that the guide showed.
  const { handWrittenContent: hand_written_content } = yield* select(recovery.select);
  try {
    const request = yield* postOnce<ActionVerification>(path, { ...payload, hand_written_content });
    // Read after the answer, so that changes made to the list meanwhile are kept.
    const others = (yield* select(selectCurrentUserActionVerifications)) ?? [];
    yield* updateUser({ action_verifications: [...others, request] });
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // Stands after the catch, so that the button stops loading after a failure too.
  yield* put(requestRemovalFinish());
}
