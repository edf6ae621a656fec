import { useRef, useState } from 'react';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import FeedbackDialog from '../../feedback';

/** Asks how it went, once the support team has decided. Nobody can say that while they wait. */
export function RateRecovery() {
  const isWaiting = Boolean(useCurrentUser()?.action_verifications?.length);
  const hasWaited = useRef(false);
  hasWaited.current ||= isWaiting;
  const [isRating, setRating] = useState(false);
  if (isWaiting || !hasWaited.current) return null;
  return (
    <>
      <Button type="light" fullWidth title={translate('feedback_open')} onPress={() => setRating(true)} />
      <FeedbackDialog feedBackType="account_recovery" isOpened={isRating} onClose={() => setRating(false)} />
    </>
  );
}
