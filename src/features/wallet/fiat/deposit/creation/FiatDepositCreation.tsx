/*
 * Chooses between two views for the currency in the address: what useObstacle finds in the way
 * comes first, and without an obstacle the wizard opens.
 */
import { displayCurrency, toLowerCase } from '@/core/amounts';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { usePageTitle } from '@/navigation/location/usePageTitle';
import { FiatWalletPreUse } from '../gate/FiatWalletPreUse';
import { useObstacle } from '../gate/useObstacle';
import { DepositWizard } from '../wizard/DepositWizard';

/** Puts a country's money into the wallet; before that, who may not yet proves who they are. */
export function FiatDepositCreation({ match }: Pick<PageProps, 'match'>) {
  const { amount } = match.params;
  const currency = toLowerCase(match.params.currency);
  const obstacle = useObstacle(currency);
  usePageTitle(translate('deposit_fiat_title', { currency: displayCurrency(currency) }));
  if (obstacle) return <FiatWalletPreUse currency={currency} obstacle={obstacle} />;
  // Another currency or amount in the address makes another key, so the wizard is mounted anew and
  // keeps no state from the one before.
  return <DepositWizard key={`${currency} ${amount}`} currency={currency} amount={amount} />;
}
