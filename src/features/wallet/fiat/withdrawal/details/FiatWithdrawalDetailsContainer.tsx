/*
 * Turns the id in the address into a page: the withdrawal, a notice that there is none, a failed
 * load, or a skeleton while waiting. The hook useFiatWithdrawal supplies the data, and load serves
 * as the retry in both places that show an error.
 */
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import { Container } from '@/ui/base/Container';
import { Card } from '@/ui/kit/Card';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { NoSuchMoney } from '../../on-its-way';
import { FiatWithdrawalDetailsView } from './FiatWithdrawalDetailsView';
import { useFiatWithdrawal } from './useFiatWithdrawal';

/** The withdrawal that the address names. */
export function FiatWithdrawalDetailsContainer({ match }: Pick<PageProps, 'match'>) {
  const { id } = match.params;
  // The key mounts a fresh component for each id, so no local state passes from one withdrawal to
  // the next.
  return id ? <WithdrawalOfId key={id} id={Number(id)} /> : <NoSuchWithdrawal />;
}

function WithdrawalOfId({ id }: { id: number }) {
  const { fiatWithdrawal, errorMessage, isGone, load } = useFiatWithdrawal(id);
  // Checked first, so a later failure leaves the known withdrawal on screen and shows its message
  // inside the view.
  if (fiatWithdrawal) return <FiatWithdrawalDetailsView {...{ fiatWithdrawal, errorMessage }} onReload={load} />;
  if (isGone) return <NoSuchWithdrawal />;
  return (
    <Container>
      {/* Until it is there, nobody knows its currency. */}
      <PageHead title={translate('fiat_withdrawal_order_title')} back={{ type: 'root.dashboard.wallets' }} />
      {errorMessage ? (
        <Card>
          <LoadFailed message={errorMessage} onReload={load} />
        </Card>
      ) : (
        <Skeleton rows={4} rowHeight={120} />
      )}
    </Container>
  );
}

const NoSuchWithdrawal = () => (
  <NoSuchMoney
    testID="no-such-withdrawal"
    name={translate('fiat_withdrawal_order_title')}
    title={translate('fiat_withdrawal_not_found')}
  />
);
