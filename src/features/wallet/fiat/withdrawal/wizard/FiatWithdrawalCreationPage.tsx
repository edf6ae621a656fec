/*
 * Opens the withdrawal form for the currency in the address, or shows the page's title with the
 * reason why it can't be used. The form is mounted only when both checks pass.
 */
import { displayCurrency, toLowerCase } from '@/core/amounts';
import { getCurrentCountryName } from '@/core/env';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { AlertSection } from '@/ui/kit/AlertSection';
import { checkWalletItemClickEnabled, useCheckIsOperationDisabled } from '../../../dashboard/wallets';
import { DashboardWalletWithdrawFiatView } from './DashboardWalletWithdrawFiatView';
import { PageTitle } from './PageTitle';

/** Where money leaves the wallet, unless its country or the exchange keeps it from that at this time. */
export function FiatWithdrawalCreationPage({ match }: Pick<PageProps, 'match'>) {
  // In lower case from here on, so `VND` and `vnd` give the same checks and the same key.
  const currency = toLowerCase(match.params.currency);
  const code = displayCurrency(currency);
  const isClosed = useCheckIsOperationDisabled()('withdrawal', currency);
  const isUnsupported = !checkWalletItemClickEnabled(currency, 'fiat');
  // The key mounts a new form for another currency, so local state such as a typed amount isn't
  // carried over.
  if (!isClosed && !isUnsupported) return <DashboardWalletWithdrawFiatView key={currency} currency={currency} />;
  // If both apply, the country's reason is the one shown.
  const reason = isUnsupported
    ? translate('fiat_account_unsupported', { country: getCurrentCountryName(), currency: code })
    : translate('withdrawal_closed', { coin: code });
  return (
    <ContainerCompact>
      <PageTitle currency={currency} />
      <AlertSection type="error" hideCloseBtn content={reason} />
    </ContainerCompact>
  );
}
