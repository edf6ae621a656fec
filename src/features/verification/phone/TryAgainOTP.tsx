/*
 * Draws the button for another code, with the remaining time beside it. It keeps no state:
 * AnotherCode works out the flags and timeLeft, which is turned from seconds into milliseconds for
 * the timer, 15 into 15000.
 */
import { useServerEnv } from '@/core/env';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';

interface Props {
  /** Another code is being asked for. */
  loading: boolean;
  /** The last one has only just been sent. */
  isRequestingOtp: boolean;
  canRequestOtpAgain: boolean;
  requestOtpAgain(): void;
  /** Seconds until another one can be had. */
  timeLeft: number;
  /**
   * The parent must make isRequestingOtp false here, or the button stays disabled after the timer
   * ends.
   */
  handleCompleteCountdown(): void;
}

export function TryAgainOTP({ loading, isRequestingOtp, canRequestOtpAgain, timeLeft, ...on }: Props) {
  const isOffered = useServerEnv('new_design_phone_verification_enabled', false);
  // `loading` is let through because AnotherCode passes canRequestOtpAgain as false during its own
  // request; without it the button would vanish instead of showing progress.
  if (!isOffered || !(canRequestOtpAgain || loading)) return null;
  return (
    <Button
      type="text"
      size="small"
      paddingHorizontal="0x"
      title={translate('sure_phone_resend')}
      loading={loading}
      disabled={isRequestingOtp}
      onPress={on.requestOtpAgain}
      right={
        isRequestingOtp && (
          <VText type="l3" color="text500">
            (
            <CountdownTimer
              initialTimeRemaining={timeLeft * 1000}
              interval={1000}
              onComplete={on.handleCompleteCountdown}
            />
            )
          </VText>
        )
      }
    />
  );
}
