import { renderHideBalance, useIsBalanceHidden } from '@/core/accounts/hiding';
import { VText } from '@/ui/kit/VText';
import { EntryRow } from '../histories';
import type { CoinTransaction } from '../histories/transactions/records';
import { getMerchantCoinTransactionText, getTransactionText } from './transactionText';

type Props = Pick<CoinTransaction, 'amount' | 'created_at_timestamp' | 'details_key' | 'merchant_charge_info'> & {
  currency: string;
};

/** One change of the balance. */
export function TransactionHistoryItem(props: Props) {
  const { currency, amount, created_at_timestamp, details_key, merchant_charge_info: charge } = props;
  const amountText = renderHideBalance(amount, currency, { showPlusSign: true, keepsFirstDigits: true });
  const color = Number(amount) > 0 ? 'green500' : 'red500';
  return (
    <EntryRow
      testID="coin-detail-history-item"
      name={charge ? getMerchantCoinTransactionText(charge) : getTransactionText(details_key, amount)}
      time={created_at_timestamp}
    >
      <VText bold align="right" color={useIsBalanceHidden() ? 'text800' : color}>
        {amountText}
      </VText>
    </EntryRow>
  );
}
