/*
 * Carries the sharing between store and servers: reads how far it has got, sends what was agreed
 * to, and notes the wallet somebody came from. Noting a wallet ends by asking for the status anew,
 * so one routine leads into another through the store.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  fetchShareKycResultStatus,
  fetchShareKycResultStatusFailed,
  fetchShareKycResultStatusSuccess,
  saveWalletAddress,
  submitShareKycResultStatus,
  submitShareKycResultStatusFailed,
  submitShareKycResultStatusSuccess,
  submitWalletAddress,
  walletAddressLost,
  walletAddressRefused,
} from './actions';
import { SHARE_KYC_STATUSES, type ShareKycResultRecord } from './records';

const PATH = '/api/v1/share_kyc_results';

export function* watchShareKycResult() {
  yield* takeLatest(fetchShareKycResultStatus, fetchStatus);
  // A second consent is dropped while the first is under way; a newer wallet or fetch replaces the
  // older one instead.
  yield* takeLeading(submitShareKycResultStatus, submitStatus);
  yield* takeLatest(submitWalletAddress, submitWallet);
}

function* fetchStatus() {
  try {
    const { status, wallet_address } = yield* call(get<ShareKycResultRecord>, PATH);
    if (wallet_address) yield* put(saveWalletAddress(wallet_address));
    yield* put(fetchShareKycResultStatusSuccess(status));
  } catch (error) {
    failureOf(error);
    yield* put(fetchShareKycResultStatusFailed());
  }
}

function* submitStatus({ payload }: ActionOf<typeof submitShareKycResultStatus>) {
  try {
    const { status } = yield* call(post<ShareKycResultRecord>, PATH, { status: payload });
    yield* put(submitShareKycResultStatusSuccess(status));
    // Goes by what the servers answer. "processing" merely begins the sharing, so it gets no
    // notice.
    if (status !== SHARE_KYC_STATUSES.processing) noticeSuccess(translate('share_kyc_done'));
  } catch (error) {
    failureOf(error);
    yield* put(submitShareKycResultStatusFailed());
  }
}

function* submitWallet({ payload: wallet_address }: ActionOf<typeof submitWalletAddress>) {
  try {
    yield* call(post, `${PATH}/wallet_address`, { wallet_address });
    yield* put(saveWalletAddress(wallet_address));
    // Whoever shared with another wallet before begins anew with this one.
    yield* put(fetchShareKycResultStatus());
  } catch (error) {
    const { status, message } = failureOf(error);
    // A 422 carries a reason to show; after other failures, such as a 500, the same wallet can be
    // sent again.
    yield* put(status === 422 ? walletAddressRefused(message) : walletAddressLost());
  }
}
