/*
 * Picks the check from flags on the current user and passes the host's callback to the hook that
 * watches for verification. Provider checks are wrapped in ProviderRoad, which shows a status
 * summary instead once the documents are no longer unfinished.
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
  // Having a callback is what makes the view embedded; the callback itself isn't passed down.
  const isEmbedded = onAccountVerified !== undefined;
  // The order decides: a user with both the Passbase and the Sumsub flag gets Passbase.
  if (user?.using_passbase_ekyc)
    return (
      <ProviderRoad isEmbedded={isEmbedded}>
        <PassbaseVerifyView {...props} />
      </ProviderRoad>
    );
  if (user?.using_sumsub_ekyc)
    return (
      <ProviderRoad isEmbedded={isEmbedded}>
        <SumsubVerifyView {...props} />
      </ProviderRoad>
    );
  return user?.using_vantorix_ekyc ? <EkycFlowView isEmbedded={isEmbedded} /> : <OtherMethod isEmbedded={isEmbedded} />;
}
EkycMethodView.displayName = 'VerifyWithEkyc';
