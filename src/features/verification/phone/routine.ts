import { call, put, race, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post, postOnce } from '@/core/http';
import { selectCurrentUser } from '@/core/session';
import { reloadUser, setCurrentUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import {
  addPhone,
  openPhoneVerifyWizard,
  phoneCodeLookedUp,
  phoneCodeSent,
  phoneNumberRefused,
  phoneVerifyWizardFailed,
  requestCsSupport,
  requestCsSupportSuccess,
  requestOtpAgain,
  verifyPhone,
  verifyPhoneSuccess,
} from './actions';
import type { PhoneCode } from './records';
import { phoneVerifyWizard } from './slice';

const PATH = '/api/v1/phone_numbers';

export function* watchPhoneVerifyWizard() {
  yield* takeLatest(openPhoneVerifyWizard, lookForCode);
  yield* takeLeading(addPhone, submitNumber);
  yield* takeLeading(requestOtpAgain, sendAnotherCode);
  yield* takeLeading(verifyPhone, checkCode);
  yield* takeLeading(requestCsSupport, askForSupport);
}

/** The page waits for this answer, so it can't take long; whoever enters a number meanwhile needs it no more. */
function* lookForCode() {
  const ask = () => get<{ awaited: PhoneCode | null }>(PATH, undefined, undefined, { timeout: 5000 });
  try {
    const { answer } = yield* race({ answer: call(ask), entered: take(addPhone) });
    if (answer) yield* put(phoneCodeLookedUp(answer.awaited));
  } catch (error) {
    reportError(error); // the number can be entered once more
    yield* put(phoneCodeLookedUp());
  }
}

/** If its answer gets lost, the same number can be sent again: the servers send no second code right after the first. */
function* submitNumber({ payload: { number, country_code } }: ActionOf<typeof addPhone>) {
  try {
    yield* put(phoneCodeSent(yield* call(post<PhoneCode>, PATH, { number, country_code })));
  } catch (thrown) {
    const { message, error_code } = failureOf(thrown);
    const isBad = error_code === 'bad_phone_number';
    yield* put(isBad ? phoneNumberRefused({ number, message }) : phoneVerifyWizardFailed({ message }));
  }
}

function* sendAnotherCode() {
  try {
    const { verifyingPhoneNumber: number } = yield* select(phoneVerifyWizard.select);
    yield* put(phoneCodeSent(yield* call(post<PhoneCode>, `${PATH}/request_otp`, { number })));
  } catch (error) {
    yield* put(phoneVerifyWizardFailed({ message: failureOf(error).message }));
  }
}

/** A right code is right once: if the answer gets lost, the servers are asked what came of it. */
function* checkCode({ payload: { number, otp } }: ActionOf<typeof verifyPhone>) {
  const { onPhoneNumberUpdated } = yield* select(phoneVerifyWizard.select);
  try {
    yield* postOnce(`${PATH}/verify`, { number, otp });
  } catch (error) {
    yield* put(phoneVerifyWizardFailed({ message: failureOf(error).message }));
    return;
  }
  const user = yield* select(selectCurrentUser);
  if (user) yield* put(setCurrentUser({ ...user, phone_number_status: 'verified', phone_number_verified: true }));
  yield* put(verifyPhoneSuccess());
  onPhoneNumberUpdated?.('verified');
  yield* put(reloadUser({ hideLoading: true })); // a number can bring a level, and more
}

function* askForSupport() {
  try {
    const { verifyingPhoneNumber: number } = yield* select(phoneVerifyWizard.select);
    yield* call(post, `${PATH}/request_support`, { number });
    yield* put(requestCsSupportSuccess());
  } catch (error) {
    yield* put(phoneVerifyWizardFailed({ message: failureOf(error).message }));
  }
}
