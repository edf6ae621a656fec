import { useMemo, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { serverSeconds } from '@/core/clock';
import { requestOtpAgain } from './actions';
import { phoneVerifyWizard } from './slice';
import { TryAgainOTP } from './TryAgainOTP';

/** Whoever got no code can have another one, a little later. */
export function AnotherCode() {
  const dispatch = useDispatch();
  const { asking, otpRequestCountdownEndedAtTimestamp: end } = useSelector(phoneVerifyWizard.select);
  const [passed, setPassed] = useState(0);
  // While a code is checked the wait goes on, though its countdown is gone.
  const timeLeft = useMemo(() => end - serverSeconds(), [end, asking]);
  return (
    <TryAgainOTP
      loading={asking === 'anotherCode'}
      isRequestingOtp={timeLeft > 0 && passed !== end}
      canRequestOtpAgain={asking === null}
      requestOtpAgain={() => dispatch(requestOtpAgain())}
      timeLeft={timeLeft}
      handleCompleteCountdown={() => setPassed(end)}
    />
  );
}
