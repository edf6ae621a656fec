/*
 * Shows the deposit whose id is in the address, or else a notice that there is none, a failure
 * that can be retried, or a skeleton while nothing is known yet. A deposit in hand comes before a
 * failure, which is then passed on to its details.
 */
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { NoSuchMoney } from '../../on-its-way';
import { FiatDepositDetail } from './FiatDepositDetail';
import { useFiatDeposit } from './useFiatDeposit';

/** The deposit that the address names. */
export function FiatDepositDetailsContainer({ match }: Pick<PageProps, 'match'>) {
  const { id } = match.params;
  // The key mounts DepositOfId anew for another id, so no state of the previous deposit is carried
  // over.
  return id ? <DepositOfId key={id} id={id} /> : <NoSuchDeposit />;
}

function DepositOfId({ id }: { id: string }) {
  const { fiatDeposit, failure, load } = useFiatDeposit(id);
  if (fiatDeposit) return <FiatDepositDetail fiatDeposit={fiatDeposit} failure={failure} onReload={load} />;
  // Reached only without a deposit; with one in hand, a 404 goes to the details as `failure`.
  if (failure?.status === 404) return <NoSuchDeposit />;
  return (
    <Container>
      <PageHead title={translate('deposit')} back={{ type: 'root.dashboard.wallets' }} />
      {failure ? (
        <Card>
          <LoadFailed message={failure.message} onReload={load} />
        </Card>
      ) : (
        <Skeleton rows={4} rowHeight={120} />
      )}
    </Container>
  );
}

const NoSuchDeposit = () => (
  <NoSuchMoney testID="no-such-deposit" name={translate('deposit')} title={translate('fiat_deposit_not_found')} />
);
