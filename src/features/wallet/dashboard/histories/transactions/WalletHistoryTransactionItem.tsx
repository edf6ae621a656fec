/*
 * Draws one row of a wallet's history from the record that the store holds under an id. Name, time
 * and amount come from that record, and so does the page that a press opens; a row without such a
 * page is plain content. As the row is given the id and not the record, a change in the store
 * redraws it in place.
 */
import { Pressable, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { useStateGo } from '@/core/location';
import type { RootState } from '@/core/store';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { movement } from '@/platform/movement';
import { Arrival } from '@/ui/base/Arrival';
import { COLORS } from '@/ui/kit/config/colors';
import { EntryRow } from '../history-list/EntryRow';
import { ChangeAmount } from './ChangeAmount';
import { getStateGoTransactionParams } from './getStateGoTransactionParams';
import { operationName } from './operationName';
import type { CoinTransaction } from './records';
import { selectTransaction } from './slice';

interface Props {
  transactionId: number;
  coinCurrency: string;
}

/** One change of a balance; a press opens what was behind it. */
export function WalletHistoryTransactionItem({ transactionId, coinCurrency }: Props) {
  const transaction = useSelector((state: RootState) => selectTransaction(state, transactionId));
  // An id whose record is gone, as after a new load has emptied the store, draws nothing.
  return transaction ? <TransactionRow transaction={transaction} currency={coinCurrency} /> : null;
}

const nameOf = ({ details_key, amount, merchant_charge_info: charge }: CoinTransaction) =>
  charge ? translate(charge.is_payer ? 'paid_charge' : 'received_charge') : operationName(details_key, amount);

function TransactionRow({ transaction, currency }: { transaction: CoinTransaction; currency: string }) {
  const stateGo = useStateGo();
  const { amount, created_at_timestamp, animateClass } = transaction;
  const target = getStateGoTransactionParams(transaction);
  // A page that isBuilt turns down counts as none, so the row doesn't promise what a press can't
  // open.
  const leadsTo = target && isBuilt(target.type, target.payload) ? target : undefined;
  const content = (
    <EntryRow name={nameOf(transaction)} time={created_at_timestamp} leadsOn={leadsTo !== undefined}>
      <ChangeAmount {...{ amount, currency }} />
    </EntryRow>
  );
  // Records of a loaded page carry no animateClass, so they appear with time 0 and no green.
  return (
    <Arrival
      from="here"
      time={animateClass ? movement(250) : 0}
      testID={animateClass}
      style={animateClass && styles.new}
    >
      {leadsTo ? (
        <Pressable role="link" onPress={() => stateGo(leadsTo)}>
          {content}
        </Pressable>
      ) : (
        content
      )}
    </Arrival>
  );
}

const styles = StyleSheet.create({ new: { backgroundColor: COLORS.green50 } });
