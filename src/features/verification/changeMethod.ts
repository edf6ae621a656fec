import { call, put, select } from 'typed-redux-saga';
import { selectServerEnv } from '@/core/env';
import { failureOf, post } from '@/core/http';
import { selectLocationType } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { onAuthReloadUser } from '@/core/session/login';
import type { RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { VerificationStatus } from './records';
import { VERIFICATION_PAGES } from './verificationPage';

interface NewMethod {
  /** With "upload" the documents have pages of their own; any other is shown where the old one was. */
  new_method: string;
  basic_doc_status?: VerificationStatus;
}

/** Somebody can't get through a check: the exchange chooses another way for them to prove who they are. */
export function* changeMethod() {
  try {
    const answer = yield* call(post<NewMethod>, '/api/v1/users/change_verify_method');
    const user = yield* onAuthReloadUser();
    const isOwnPage = VERIFICATION_PAGES.includes(yield* select(selectLocationType));
    // Within another page, such as the opening of a trade, the user's record puts the new way in place of the old one.
    if (!isOwnPage && user instanceof Error) throw user;
    // The pages for documents open without it.
    if (isOwnPage && answer.new_method === 'upload') yield* put(stateGo({ type: yield* uploadPage(answer) }));
  } catch (error) {
    yield* call(noticeError, failureOf(error).message);
  }
}

function* uploadPage({ basic_doc_status = 'empty' }: NewMethod) {
  const takesBasicDocuments = yield* select((state: RootState) => selectServerEnv(state, 'level_1b_enabled'));
  return takesBasicDocuments && ['empty', 'uploading'].includes(basic_doc_status)
    ? 'root.verifyBasicDocuments'
    : 'root.verifyAdvancedDocuments';
}
