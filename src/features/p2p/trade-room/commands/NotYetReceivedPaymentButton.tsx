/*
 * Offers the seller the way to a dispute, but keeps it shut with a countdown until a number of
 * minutes set by the servers has passed since paidAt. The wait is worked out once per paidAt and
 * minutes, the timer reports its end, and both decide whether the button is enabled. The session
 * then picks one of two button components, which share the same title, test id and disabled state.
 */
import { useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { parseMoment } from '@/core/dates';
import { useServerEnv } from '@/core/env';
import { selectUserP2PV2Enabled } from '@/core/session';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { VButton } from '@/ui/classic/VButton';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';

interface NotYetReceivedPaymentButtonProps {
  tradeProcessing: boolean;
  /** When the buyer said that the money is sent. */
  paidAt?: string | number | null;
  onClick(): void;
}

/** A seller without the money asks for help; but a transfer takes a while, and nobody is accused before. */
export function NotYetReceivedPaymentButton({ tradeProcessing, paidAt, onClick }: NotYetReceivedPaymentButtonProps) {
  const minutes = useServerEnv('trade_not_yet_received_payment_prevent_duration_in_minute', 0);
  // Milliseconds left: paid 4 minutes ago with a wait of 15 gives about 660000. The memo keeps
  // this number still between renders, which the comparison with endedWait needs. Without a
  // readable paidAt there is no wait.
  const remaining = useMemo(() => {
    const paid = parseMoment(paidAt);
    return paid ? paid.add(minutes, 'minute').diff(Date.now()) : 0;
  }, [paidAt, minutes]);
  // Holds the wait that ran out and not a plain yes, so that a new paidAt, which gives another
  // remaining, shuts the button again.
  const [endedWait, setEndedWait] = useState<number>();
  const allowed = isTestEnv || remaining <= 0 || endedWait === remaining;
  const isNewer = useSelector(selectUserP2PV2Enabled);

  const text = translate('trade_not_yet_received_payment');
  const title = allowed ? (
    text
  ) : (
    <VText bold align="center" color="text500" selectable={false}>
      (
      <CountdownTimer initialTimeRemaining={remaining} interval={200} onComplete={() => setEndedWait(remaining)} />)
      {` ${text}`}
    </VText>
  );
  const common = { testID: 'btn-not-received', disabled: tradeProcessing || !allowed };
  return isNewer ? (
    <Button
      {...common}
      size="large"
      fullWidth
      type="light"
      backgroundColor="violet100"
      title={title}
      onPress={onClick}
    />
  ) : (
    <VButton {...common} variant="gray-dark" block onClick={onClick}>
      {title}
    </VButton>
  );
}
