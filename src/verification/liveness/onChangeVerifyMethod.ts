import { call, put, select, take } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { selectServerEnv } from '@/core/env';
import { failureOf, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { selectCurrentUserName } from '@/core/session';
import { reloadUser, setCurrentUser, setUserLoading } from '@/core/session/actions';
import type { RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { VerificationStatus } from '../records';
import { changeVerifyMethodEnded } from './actions';

interface MethodAnswer {
  /** "upload", or another check, which the user's own record names. */
  new_method: string;
  basic_doc_status?: VerificationStatus;
}

/** Gives up the check of the face. The exchange says what takes its place. */
export function* onChangeVerifyMethod() {
  try {
    const takesBasicDocuments = yield* select((state: RootState) => selectServerEnv(state, 'level_1b_enabled', false));
    const username = yield* select(selectCurrentUserName);
    yield* call(sendEventLog, 'Liveness detection - change verification method', { username });
    const answer = yield* call(post<MethodAnswer>, '/api/v1/users/change_verify_method');
    yield* put(reloadUser());
    yield* take(isReloadOver);
    if (answer.new_method !== 'upload') return;
    const isBasicMissing = ['empty', 'uploading'].includes(answer.basic_doc_status ?? '');
    yield* put(
      stateGo({
        type: takesBasicDocuments && isBasicMissing ? 'root.verifyBasicDocuments' : 'root.verifyAdvancedDocuments',
      }),
    );
  } catch (error) {
    yield* call(noticeError, failureOf(error).message);
  } finally {
    yield* put(changeVerifyMethodEnded());
  }
}

/** It has come, or it has failed: the way is changed all the same. */
const isReloadOver = ({ type, payload }: { type: string; payload?: unknown }) =>
  type === setCurrentUser.type || (type === setUserLoading.type && payload === false);
