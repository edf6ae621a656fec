/*
 * Shows one coin deposit by the id in its location. Opening the page, or its retry button, calls
 * load from the hook, and the page then draws what the hook returns. The facts appear only when a
 * deposit is there, nothing is loading and there is no error, so an older deposit does not stand
 * beside a failure.
 */
import { useEffect } from 'react';
import { translate } from '@/i18n';
import { useLocationStateParams } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { Card } from '@/ui/kit/Card';
import { LoadFailed, Skeleton } from '@/ui/shared';
import { DepositFacts } from './DepositFacts';
import { DepositHead } from './DepositHead';
import { useDepositCoinDetails } from './useDepositCoinDetails';

/** Everything that is known of one coin deposit. */
export function DepositCoinDetailsContainer() {
  const { id } = useLocationStateParams();
  const { loading, error, depositCoinItem: deposit, loadDepositCoinDetails: load } = useDepositCoinDetails(String(id));
  // Runs at mount and again when the id changes, as the page can stay mounted while its location
  // moves to another deposit.
  useEffect(load, [id]);
  return (
    <ContainerCompact>
      <PageHead title={translate('transaction_coin_deposit_operation')} back={{ type: 'root.dashboard.wallets' }} />
      <Card>
        {error !== null && <LoadFailed message={error} onReload={load} />}
        {loading && <Skeleton rows={6} rowHeight={44} />}
        {deposit && !loading && error === null && (
          <>
            <DepositHead coin={deposit.coin_currency} />
            <DepositFacts deposit={deposit} />
          </>
        )}
      </Card>
    </ContainerCompact>
  );
}
