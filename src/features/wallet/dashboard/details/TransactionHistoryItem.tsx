/*
 * Draws one balance change as a row and makes it a link when there is a page behind it. The name
 * comes from the merchant charge if the transaction has one, otherwise from details_key and the
 * amount.
 */
import { Pressable } from 'react-native';
import { useStateGo } from '@/core/location';
import { isBuilt } from '@/navigation';
import { ChangeAmount, EntryRow, getStateGoTransactionParams } from '../histories';
import type { CoinTransaction } from '../histories/transactions/records';
import { getMerchantCoinTransactionText, getTransactionText, noteOn } from './transactionText';

interface Props {
  transaction: CoinTransaction;
  currency: string;
}

/** One change of the balance. A press opens what was behind it. */
export function TransactionHistoryItem({ transaction, currency }: Props) {
  const stateGo = useStateGo();
  const { amount, created_at_timestamp, details_key, merchant_charge_info: charge } = transaction;
  const page = getStateGoTransactionParams(transaction);
  // Two things can keep a row from being pressable: the transaction has no page, or that page
  // isn't built. Both end as undefined, so the row's leadsOn and the Pressable below can't
  // disagree.
  const leadsTo = page && isBuilt(page.type, page.payload) ? page : undefined;
  const row = (
    <EntryRow
      leadsOn={leadsTo !== undefined}
      testID="coin-detail-history-item"
      name={charge ? getMerchantCoinTransactionText(charge) : getTransactionText(details_key, amount)}
      note={noteOn(transaction)}
      time={created_at_timestamp}
    >
      <ChangeAmount {...{ amount, currency }} />
    </EntryRow>
  );
  if (!leadsTo) return row;
  return (
    <Pressable role="link" onPress={() => stateGo(leadsTo)}>
      {row}
    </Pressable>
  );
}
