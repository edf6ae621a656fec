/*
 * Shows the buyer the address that the bought coin goes to, with its network layer and a link.
 * While the trade is unpaid, a warning asks for a look at the address, since the buyer has not yet
 * marked a payment.
 */
import { translate } from '@/i18n';
import { Alert } from '@/ui/components/Alert';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { VText } from '@/ui/components/VText';
import type { TradeWithRole } from '../records';
import { CoinAddressLink } from './CoinAddressLink';

/** The address outside to which the bought coin will go. */
export function TradeWithdrawalAddress({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  // The default lets toUpperCase below run on a trade without a coin currency. A missing address
  // is likewise passed on as empty text.
  const { coin_withdrawal_address, coin_withdrawal_layer, coin_currency = '', trade } = tradeWithRole;
  return (
    <VerticalLayout itemSpacing="sm">
      <VText bold size={20}>
        {translate('your_coin_withdrawal_address')}
      </VText>
      <CoinAddressLink
        coinAddress={coin_withdrawal_address ?? ''}
        coinCurrency={coin_currency}
        coinLayer={coin_withdrawal_layer}
        linkAsIcon
      />
      {trade.status === 'unpaid' && (
        <Alert variant="danger">
          <VText color="danger">{translate('coin_address_virus_warning', { COIN: coin_currency.toUpperCase() })}</VText>
        </Alert>
      )}
    </VerticalLayout>
  );
}
