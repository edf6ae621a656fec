/*
 * Keeps the user's saved accounts in the store and in step with the server. Requests arrive as
 * actions, the watcher at the end hands them to routines, and the answers go back as success or
 * error actions that the slice reads. Each change is followed by loading the whole list again, so
 * the slice never edits single accounts.
 */
import { call, put, takeEvery, takeLeading } from 'typed-redux-saga';
import { failureOf, get, postOnce, putOnce, segment } from '@/core/http';
import { defineSlice, type Feature } from '@/core/store';
import { noticeError } from '@/core/toast';
import { translate } from '@/i18n';
import {
  createMyPaymentMethod,
  deleteMyPaymentMethod,
  getMyPaymentMethods,
  updateMyPaymentMethod,
} from '../offer-editor/actions';
import type { MyPaymentMethod } from '../offer-editor/records';

/**
 * An account has no id before it is created.
 */
type NewAccount = Omit<MyPaymentMethod, 'id'>;

interface SavedAccountsState {
  /** Absent until they are loaded. */
  accounts?: MyPaymentMethod[];
  error?: string;
}

/** The accounts at which the user is paid, kept for their next offer. */
export const savedAccountsSlice = defineSlice({
  key: 'myPaymentMethods',
  initial: {} as SavedAccountsState,
  on: on => {
    // Replaces the whole state, which also clears an earlier error. A failed load, below, keeps
    // the accounts already there.
    on(getMyPaymentMethods.requestSuccess, (_, accounts) => ({ accounts }));
    on(getMyPaymentMethods.requestError, (state, { message }) => ({ ...state, error: message }));
  },
  resetAtLogout: true,
});

const path = '/api/v1/my_payment_methods';

export function* handleFetchMyPaymentAccounts() {
  try {
    const { my_payment_methods } = yield* call(get<{ my_payment_methods: MyPaymentMethod[] }>, path);
    yield* put(getMyPaymentMethods.requestSuccess(my_payment_methods));
  } catch (error) {
    yield* put(getMyPaymentMethods.requestError({ message: failureOf(error, 'other_internal_server_error').message }));
  }
}

/** What has changed is seen in the fresh list. */
const changing = <Account>(
  { requestError }: Pick<typeof deleteMyPaymentMethod, 'requestError'>,
  send: (account: Account) => Generator<unknown, unknown>,
) =>
  function* change({ payload }: { payload: Account }) {
    // Loading the list catches its own errors, so only a failed send reaches the catch below: a
    // change that went through is not announced as failed because the list did not load.
    try {
      yield* send(payload);
      yield* handleFetchMyPaymentAccounts();
    } catch (error) {
      const { message } = failureOf(error, 'other_internal_server_error');
      yield* put(requestError({ message }));
      yield* call(noticeError, translate(message));
    }
  };

export const handleCreateMyPaymentMethod = changing(createMyPaymentMethod, (account: NewAccount) =>
  postOnce(`${path}/create`, account),
);
export const handleUpdateMyPaymentMethod = changing(updateMyPaymentMethod, (account: MyPaymentMethod) =>
  putOnce(`${path}/${segment(account.id)}`, account),
);
/**
 * Removal is a put with the account as its body; for id 7 the path ends in "/7/remove".
 */
export const handleDeleteMyPaymentMethod = changing(deleteMyPaymentMethod, (account: MyPaymentMethod) =>
  putOnce(`${path}/${segment(account.id)}/remove`, account),
);

function* watchSavedAccounts() {
  yield* takeLeading(getMyPaymentMethods.request, handleFetchMyPaymentAccounts); // several parts of a page ask at once
  // Further requests to create are dropped until the first has been sent and the list loaded, so a
  // double press does not add an account twice. Updates and removals, below, each run, as they may
  // concern different accounts.
  yield* takeLeading(createMyPaymentMethod.request, handleCreateMyPaymentMethod);
  yield* takeEvery(updateMyPaymentMethod.request, handleUpdateMyPaymentMethod);
  yield* takeEvery(deleteMyPaymentMethod.request, handleDeleteMyPaymentMethod);
}

export const savedAccountsFeature: Feature = {
  slices: [savedAccountsSlice],
  routines: { savedAccounts: watchSavedAccounts },
};
