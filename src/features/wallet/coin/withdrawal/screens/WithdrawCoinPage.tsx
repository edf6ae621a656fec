/*
 * Turns the parameters of an address into a sending form. They are first reduced to values the
 * form can take, then the coin is checked, and only a coin that can be deposited and withdrawn
 * gets a form. The browser adds a heading with a way back to the wallets.
 */
import { displayCurrency } from '@/core/amounts';
import { translate } from '@/i18n';
import type { PageProps } from '@/navigation';
import { PageHead } from '@/navigation/location/PageHead';
import NotFoundPage from '@/navigation/pages/NotFoundPage';
import { isNativeApp } from '@/platform/target';
import { ContainerCompact } from '@/ui/classic/ContainerCompact';
import { isDepositableAndWithdrawableCoin } from '../../../dashboard/wallets/rules';
import { WithdrawalCreateView } from '../form/WithdrawalCreateView';
import { firstChoices } from './firstChoices';

/** The page for sending one coin. Another address begins another form. */
export function WithdrawCoinPage({ match: { params } }: PageProps) {
  const first = firstChoices(params);
  if (!isDepositableAndWithdrawableCoin(first.coinCurrency)) return <NotFoundPage />;
  // The key is built from all first choices: going from "btc" alone to "btc" with a username
  // changes the string, so React mounts a new form instead of keeping the old one's state.
  const form = <WithdrawalCreateView key={JSON.stringify(first)} {...first} />;
  if (isNativeApp) return form;
  return (
    <ContainerCompact>
      <PageHead
        title={translate('withdraw_coin_title', { coin: displayCurrency(first.coinCurrency) })}
        back={{ type: 'root.dashboard.wallets' }}
      />
      {form}
    </ContainerCompact>
  );
}
