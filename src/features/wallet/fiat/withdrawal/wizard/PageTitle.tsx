/*
 * Heads the withdrawal page with a translated title that names the currency, and leads back to the
 * wallets.
 */
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';

export const PageTitle = ({ currency }: { currency: string }) => (
  <PageHead
    title={translate('withdraw_fiat_title', { currency: displayCurrency(currency) })}
    back={{ type: 'root.dashboard.wallets' }}
  />
);
