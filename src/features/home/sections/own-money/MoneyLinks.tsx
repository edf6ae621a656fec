/*
 * Offers buttons for the next step with one's money: deposit and withdrawal where the country's
 * currency allows both, and one's own offers in any case. `MoneyLink` turns a route into a small
 * button, so the three look and behave alike.
 */
import { StyleSheet, View } from 'react-native';
import { useServerEnv } from '@/core/env';
import { usePageLink } from '@/core/location/pageLink';
import type { RouteAction } from '@/core/location/records';
import { isDepositableAndWithdrawableFiat } from '@/features/wallet/dashboard/wallets';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';

const offers: RouteAction = { type: 'root.dashboard.escrow.offers' };

/** What somebody who trades every day does next. In some countries the exchange keeps coins alone, and no money. */
export function MoneyLinks() {
  // In lower case both for the check and for the `currency` in the payload of the two routes.
  const currency = useServerEnv('current_currency', '').toLowerCase();
  return (
    <View style={styles.row}>
      {isDepositableAndWithdrawableFiat(currency) && (
        <>
          <MoneyLink title={translate('deposit')} to={{ type: 'root.fiatDepositCreation', payload: { currency } }} />
          <MoneyLink
            title={translate('withdraw')}
            to={{ type: 'root.fiatWithdrawalCreation', payload: { currency } }}
          />
        </>
      )}
      <MoneyLink title={translate('wallet_own_offers')} to={offers} />
    </View>
  );
}

function MoneyLink({ title, to }: { title: string; to: RouteAction }) {
  // The button takes the link's role under another name, `accessibilityRole`; whatever else
  // belongs to the link is passed on as it is.
  const { role, ...link } = usePageLink(to);
  return (
    <Button
      size="small"
      backgroundColor="violet900"
      titleProps={{ color: 'white' }}
      title={title}
      accessibilityRole={role}
      {...link}
    />
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 8, marginTop: 16 } });
