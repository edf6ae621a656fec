import { useDispatch } from 'react-redux';
import { formatDateString } from '@/core/dates';
import { useIntervalEffect } from '@/core/hooks';
import { reloadUser } from '@/core/session/actions';
import type { ActionVerification } from '@/core/session/records';
import { translate } from '@/i18n';
import { RouteLink } from '@/navigation';
import { VText } from '@/ui/kit/VText';

/** The decision shows in the user's record. */
const LOOK_AGAIN = 20_000;

/** The support team looks at the request. Whoever did not send it can take it back here. */
export function WaitingForApproval({ request: { id, created_at } }: { request: ActionVerification }) {
  const dispatch = useDispatch();
  useIntervalEffect(() => void dispatch(reloadUser({ hideLoading: true })), { interval: LOOK_AGAIN });
  return (
    <>
      <VText>{translate('recovery_waiting', { date: formatDateString(created_at ?? '') })}</VText>
      <RouteLink to={{ type: 'root.actionVerificationCancel', payload: { id } }}>
        {translate('recovery_cancel')}
      </RouteLink>
    </>
  );
}
