/*
 * Chooses what to show for the id in the address: the deposit, a placeholder while it loads, a
 * failure with a way to reload, or a note that there is no such deposit. Loading is left to
 * useFiatDeposit.
 */
import { useStateGo } from '@/core/app-state';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { FiatDepositDetail } from './FiatDepositDetail';
import { useFiatDeposit } from './useFiatDeposit';

/** The deposit that the address names. */
export function FiatDepositDetailsContainer({ match }: Pick<PageProps, 'match'>) {
  const { id } = match.params;
  // The key makes another id mount a fresh component, so no state of the previous deposit is
  // carried over.
  return id ? <DepositOfId key={id} id={id} /> : <NoSuchDeposit />;
}

function DepositOfId({ id }: { id: string }) {
  const { fiatDeposit, failure, load } = useFiatDeposit(id);
  // This is asked before the failure: a deposit that is already there stays on screen when a later
  // load fails, and the failure is shown along with it.
  if (fiatDeposit) return <FiatDepositDetail fiatDeposit={fiatDeposit} failure={failure} onReload={load} />;
  if (failure?.status === 404) return <NoSuchDeposit />;
  return (
    <Container>
      {failure ? <LoadFailed message={failure.message} onReload={load} /> : <Skeleton rows={4} rowHeight={120} />}
    </Container>
  );
}

function NoSuchDeposit() {
  const stateGo = useStateGo();
  return (
    <EmptyBox
      testID="no-such-deposit"
      title={translate('fiat_deposit_not_found')}
      btnTitle={translate('view_your_balance')}
      onPress={() => stateGo({ type: 'root.dashboard.wallets' })}
    />
  );
}
