/*
 * Shows the user's last registration and keeps it up to date while it is undecided. Loads are
 * dispatched, and the page draws what the slice then holds: a skeleton before the first answer,
 * afterwards the outcome and the facts. When a later load fails, the error stands above what is
 * already known.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { MerchantPage } from '../../shared';
import { loadMerchantRegistrationRequest } from '../actions';
import { merchantRegistrationRequestResult } from '../slice';
import { RegistrationFacts } from './RegistrationFacts';
import { RegistrationOutcome } from './RegistrationOutcome';

/** Nobody tells the page when somebody has decided. */
const ASK_EVERY = 10_000;

export function RegistrationResultPage() {
  const dispatch = useDispatch();
  const isFocused = useContext(FocusedContext);
  const { merchantRegistrationRequest: request, error } = useSelector(merchantRegistrationRequestResult.select);
  const load = () => void dispatch(loadMerchantRegistrationRequest());
  // The first load can't be left to the interval, which needs a pending request before it starts.
  useEffect(load, []);
  // Asks again just while the page is in focus and the request is pending. An approval or a
  // rejection ends it, and so does leaving the page for another.
  useIntervalEffect(load, { interval: ASK_EVERY, shouldRunEffect: isFocused && request?.status === 'pending' });
  return (
    <MerchantPage
      testID="merchant-registration-result"
      title={translate('merchant_registration_result')}
      parent={{ type: 'root.merchantLandingPage' }}
    >
      <Card style={{ gap: 12 }}>
        {error && <LoadFailed message={error} onReload={load} isPart={Boolean(request)} />}
        {request ? <RegistrationOutcome request={request} /> : !error && <Skeleton rows={3} />}
      </Card>
      {request && <RegistrationFacts request={request} />}
    </MerchantPage>
  );
}
