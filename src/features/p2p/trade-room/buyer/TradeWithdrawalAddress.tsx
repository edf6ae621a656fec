/*
 * Shows the address and layer chosen for the withdrawal as a link with an icon, and under it a
 * warning in red for as long as the trade is unpaid. Once the status changes the warning goes and
 * the address stays.
 */
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { PlainText } from '@/ui/classic/PlainText';
import { VerticalLayout } from '@/ui/classic/VerticalLayout';
import type { TradeWithRole } from '../records';
import { CoinAddressLink } from './CoinAddressLink';

/** The address outside to which the bought coin will go. */
export function TradeWithdrawalAddress({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  // The empty default keeps toUpperCase below from failing when the trade names no coin currency.
  const { coin_withdrawal_address, coin_withdrawal_layer, coin_currency = '', trade } = tradeWithRole;
  return (
    <VerticalLayout itemSpacing="sm">
      <PlainText bold size={20}>
        {translate('your_coin_withdrawal_address')}
      </PlainText>
      <CoinAddressLink
        coinAddress={coin_withdrawal_address ?? ''}
        coinCurrency={coin_currency}
        coinLayer={coin_withdrawal_layer}
        linkAsIcon
      />
      {trade.status === 'unpaid' && (
        <Alert variant="danger">
          <PlainText color="danger">
            {translate('coin_address_virus_warning', { COIN: coin_currency.toUpperCase() })}
          </PlainText>
        </Alert>
      )}
    </VerticalLayout>
  );
}
