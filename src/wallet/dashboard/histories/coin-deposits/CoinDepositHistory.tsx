/*
 * Shows the deposits to one address and keeps them current while it is mounted. An effect asks for
 * the list and subscribes to updates; both land in the slice, from which the rows are drawn.
 * Missed socket messages lead to a fresh load. The slice holds one list at a time, so two of these
 * with different addresses would overwrite each other.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency, formatCoinAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/components/Lozenge';
import { VText } from '@/ui/kit/VText';
import { loadCoinDeposits, subscribeCoinDepositUpdates, unsubscribeCoinDepositUpdates } from './actions';
import type { CoinDeposit } from './records';
import { selectCoinDeposits } from './slice';
import { statusVariant } from './statusVariant';

interface CoinDepositHistoryProps {
  coinCurrency: string;
  /** Where the coins are to come to. */
  address: string;
}

/** What has reached an address, from the moment that the network knows of it. As long as there is nothing, it is not there. */
export function CoinDepositHistory({ coinCurrency, address }: CoinDepositHistoryProps) {
  const dispatch = useDispatch();
  const { depositIds, deposits } = useSelector(selectCoinDeposits);
  // Made anew on each render, hence not among the effect's dependencies; the values it closes over
  // are listed there instead.
  const load = () => void dispatch(loadCoinDeposits({ coinCurrency, address }));
  useEffect(() => {
    // The slice drops the former list as soon as this is dispatched, so deposits of the previous
    // address do not linger under the new one.
    load();
    dispatch(subscribeCoinDepositUpdates());
    // Runs when the component goes, and also before the effect starts again for another coin or
    // address, so subscriptions do not pile up.
    return () => void dispatch(unsubscribeCoinDepositUpdates());
  }, [coinCurrency, address, dispatch]);
  useMissedMessages(load);
  // This comes after the hooks, so loading and listening go on while nothing is drawn. The list is
  // empty during a load as well.
  if (depositIds.length === 0) return null;
  return (
    <View testID="list-coin-deposits" style={styles.list}>
      {depositIds.map(id => {
        // The record's type allows for an id without a deposit; such an id is passed over.
        const deposit = deposits[id];
        return deposit && <CoinDepositItem key={id} deposit={deposit} />;
      })}
    </View>
  );
}

const CoinDepositItem = ({ deposit }: { deposit: CoinDeposit }) => {
  const { coin_amount, coin_currency, created_at_timestamp, status } = deposit;
  return (
    <View style={styles.item}>
      <View>
        <VText
          bold
        >{`${formatCoinAmount(coin_amount, coin_currency, { keepsFirstDigits: true })} ${displayCurrency(coin_currency)}`}</VText>
        <VText type="l5" color="text500">
          {formatDateTime(created_at_timestamp)}
        </VText>
      </View>
      <Lozenge size="md2" variant={statusVariant(status)}>
        {translate(`status_${status}`)}
      </Lozenge>
    </View>
  );
};

const styles = StyleSheet.create({
  list: { gap: 8 },
  item: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
});
