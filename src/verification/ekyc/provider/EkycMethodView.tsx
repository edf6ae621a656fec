/*
 * Chooses the identity check from flags on the user's record. The two outside providers run inside
 * ProviderRoad, which shows a status page instead once the documents are in; the app's own flow
 * stands without it. onAccountVerified goes to useWhenVerified and is not passed on to the
 * provider views.
 */
import { useCurrentUser } from '@/core/session';
import { OtherMethod } from '../../OtherMethod';
import { useWhenVerified } from '../../useWhenVerified';
import { EkycFlowView } from '../own/EkycFlowView';
import type { EkycProps } from '../records';
import { PassbaseVerifyView } from './PassbaseVerifyView';
import { ProviderRoad } from './ProviderRoad';
import { SumsubVerifyView } from './sumsub/SumsubVerifyView';

/** The check that the exchange has chosen for this user. */
export function EkycMethodView({ onAccountVerified, ...props }: EkycProps) {
  const user = useCurrentUser();
  useWhenVerified(onAccountVerified);
  // The order decides when several flags are set: this one wins. Without a user, or with no flag,
  // OtherMethod is shown.
  if (user?.using_passbase_ekyc)
    return (
      <ProviderRoad>
        <PassbaseVerifyView {...props} />
      </ProviderRoad>
    );
  if (user?.using_sumsub_ekyc)
    return (
      <ProviderRoad>
        <SumsubVerifyView {...props} />
      </ProviderRoad>
    );
  return user?.using_vantorix_ekyc ? <EkycFlowView /> : <OtherMethod />;
}
EkycMethodView.displayName = 'VerifyWithEkyc';
