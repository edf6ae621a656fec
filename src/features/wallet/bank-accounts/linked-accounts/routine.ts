import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { translate } from '@/i18n';
import { loadP2pBanks, loadP2pBanksError, loadP2pBanksSuccess } from './actions';
import type { P2pBankingClient } from './records';

export function* watchP2pBanking() {
  yield* takeLatest(loadP2pBanks, handleLoadP2pBanks);
}

function* handleLoadP2pBanks() {
  try {
    const clients = yield* call(get<P2pBankingClient[]>, '/api/v1/p2p_banking_clients');
    yield* put(loadP2pBanksSuccess({ clients }));
  } catch (error) {
    failureOf(error); // a bug is reported; of the rest there is nothing to say but that it did not work
    yield* put(loadP2pBanksError({ error: translate('fetching_data_error') }));
  }
}
