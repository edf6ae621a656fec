/*
 * Carries out the wishes of the mining page against the server and reports the results as actions,
 * which the slice turns into state. A press on the mine button goes through `send`; where the
 * server wants a code, the user's next action starts a second attempt with it. Both a success and
 * a final failure end by loading the figures anew.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { fetchCoinAccount } from '@/core/accounts/actions';
import { reportError } from '@/core/analytics';
import { type ApiError, failureOf, get, post, postOnce } from '@/core/http';
import { updateUser } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  analyseKovra,
  analyseKovraSuccess,
  mineKovraRefused,
  requestExtensionPopup,
  requestExtensionPopupSuccess,
  requestMineKovra,
  requestMineKovraOtp,
  requestMineKovraSuccess,
  requestRemindFriendsToMineKovra,
} from './actions';
import type { MineButtonPopup, MineResult, MiningAnalysis } from './records';

const PATH = '/api/v1/mining_kovras';

/**
 * For what is only read, the latest request counts and cancels the one before. Mining and
 * reminding ignore further presses until the first is done, so a double press doesn't send twice.
 */
export function* watchMiningKovra() {
  yield* takeLatest(analyseKovra, analyse);
  yield* takeLeading(requestMineKovra, mine);
  yield* takeLeading(requestMineKovraOtp, mineWithCode);
  yield* takeLeading(requestRemindFriendsToMineKovra, remindFriends);
  yield* takeLatest(requestExtensionPopup, loadPopup);
}

function* analyse() {
  try {
    const answer = yield* call(get<MiningAnalysis>, `${PATH}/analysis`);
    yield* put(
      analyseKovraSuccess({
        totalMined: answer.total_mined,
        totalUsers: answer.total_users,
        mineKovraAvailableAt: answer.next_mine_at,
        kovraUserBalance: answer.kovra_user_balance,
        soloMiningPowerHourly: answer.solo_mining_power_hourly,
        activeDownlines: answer.active_downlines,
        inactiveDownlines: answer.inactive_downlines,
        kycReferralsNeed: answer.kyc_referrals_need,
      }),
    );
  } catch (error) {
    reportError(error); // the last figures stay
  }
}

function* mine() {
  try {
    yield* send({});
  } catch (thrown) {
    const failure = failureOf(thrown);
    // Being asked for a code is no failure but the next step: the press waits for it and no error
    // is shown.
    if (failure.error_code === 'otp_required') yield* put(mineKovraRefused({ needsCode: true }));
    else yield* giveUp(failure);
  }
}

function* mineWithCode({ payload: { otp } }: ActionOf<typeof requestMineKovraOtp>) {
  try {
    yield* send({ otp });
  } catch (thrown) {
    const failure = failureOf(thrown);
    // Once it is mined, another code would not help. After other failures the user stays at the
    // code and reads the message there.
    if (failure.error_code === 'mined_already') yield* giveUp(failure);
    else yield* put(mineKovraRefused({ needsCode: true, codeError: failure.message }));
  }
}

/** Perhaps the user has mined on another device: the countdown must say so. */
function* giveUp({ message }: ApiError) {
  // This sets the press back to `none`, so the button no longer waits while the new figures are
  // loaded.
  yield* put(mineKovraRefused({ needsCode: false }));
  noticeError(message);
  yield* put(analyseKovra());
}

/**
 * Catches nothing itself: what is thrown reaches `mine` or `mineWithCode`, which treat it
 * differently. Nothing is stored before the server has answered.
 */
function* send(command: { otp?: string }) {
  const { next_mine_at, kovra_user_balance } = yield* postOnce<MineResult>(`${PATH}/mine`, command);
  yield* put(requestMineKovraSuccess({ mineKovraAvailableAt: next_mine_at, kovraUserBalance: kovra_user_balance }));
  // The phone's reminder reads it there.
  yield* updateUser({ next_mine_at });
  yield* put(fetchCoinAccount({ coinCurrency: 'kovra' }));
  // Figures that were asked for before know nothing of this: newer ones take their place.
  yield* put(analyseKovra());
}

function* remindFriends() {
  try {
    yield* call(post, `${PATH}/remind_friends`);
    noticeSuccess(translate('remind_friends_to_mine_kovra_success'));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}

function* loadPopup() {
  try {
    const { popup_url, cta_url, cta_label } = yield* call(get<MineButtonPopup>, `${PATH}/mine_button_popup`);
    yield* put(
      requestExtensionPopupSuccess({
        kovraMineButtonPopupUrl: popup_url,
        kovraMineButtonCtaUrl: cta_url,
        kovraMineButtonCtaLabel: cta_label,
      }),
    );
  } catch (error) {
    reportError(error); // mining works without it
  }
}
