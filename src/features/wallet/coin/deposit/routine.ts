import { call, put, select, takeEvery } from 'typed-redux-saga';
import { preAssignNewAccount } from '@/core/accounts/actions';
import type { CoinAccount } from '@/core/accounts/records';
import { reportError } from '@/core/analytics';
import { failureOf, get, post } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import {
  fetchCoinAccount,
  fetchCoinAccountDone,
  generateCoinAddressForCurrentDepositAccount,
  regenerateDepositAddress,
} from './actions';

const PATH = '/api/v1/coin_accounts';

export const watchDepositAddress = untilLogout(function* () {
  // All of them: on a slow line each answer would else be called off by the next question.
  yield* takeEvery(fetchCoinAccount, load);
  yield* takeEvery(regenerateDepositAddress, askForAddress, 'regenerate');
  yield* takeEvery(
    generateCoinAddressForCurrentDepositAccount,
    askForAddress,
    'generate_coin_address_for_current_deposit_account',
  );
});

let questions = 0;
let newestAnswer = 0;

function* load({ payload: { coinCurrency } }: ActionOf<typeof fetchCoinAccount>) {
  questions += 1;
  const asked = questions;
  try {
    const account = yield* call(get<CoinAccount>, `${PATH}/me`, { coin_currency: coinCurrency });
    if (asked < newestAnswer) return; // it may hold an address that was replaced meanwhile
    newestAnswer = asked;
    // Somebody else may have logged in in another tab: nobody must send coins to their address.
    if (account.user_id !== (yield* select(selectUserId))) return;
    yield* put(fetchCoinAccountDone(account));
    yield* put(preAssignNewAccount({ account }));
  } catch (error) {
    reportError(error); // the screen asks again every few seconds
  }
}

function* askForAddress(
  name: string,
  { payload: { coinCurrency, addressType } }: ActionOf<typeof regenerateDepositAddress>,
) {
  try {
    const body = { coin_currency: coinCurrency, address_type: addressType };
    if (yield* call(post<unknown>, `${PATH}/${name}`, body)) yield* put(fetchCoinAccount({ coinCurrency }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}
