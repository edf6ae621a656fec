/*
 * Draws one line for a released trade: its fiat amount beside a lozenge that tells how the payout
 * stands. The status picks both the words and the colour. For as long as it is mounted, the panel
 * also keeps a subscription to withdrawal news, opened and closed through the store.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { formatFiatAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';
import { subscribeFiatWithdrawal, unsubscribeFiatWithdrawal } from '../actions';
import { fiatWithdrawalStatusClass } from '../model/phase';
import type { TradeWithRole } from '../records';

/**
 * Indexed directly by what fiatWithdrawalStatusClass returns, with no fallback, so each class it
 * can return needs a key here.
 */
const colours = {
  success: 'success-light',
  danger: 'danger-light',
  warning: 'warning-light',
  '': 'gray-light',
} as const;

/**
 * A status that is missing or unknown reads as on its way, since it matches none of the
 * comparisons.
 */
function wordsOf(status?: string) {
  if (status === 'delivered') return translate('trade_payout_delivered');
  if (status === 'cancelled') return translate('trade_payout_cancelled');
  return translate(status === 'error' ? 'trade_payout_failed' : 'trade_payout_on_its_way');
}

/** Whether the money that somebody took out of their wallet has reached their bank. */
export function ReleasedFiatWithdrawalPanel({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, fiat_withdrawal_details: withdrawal } = tradeWithRole;
  const dispatch = useDispatch();
  useEffect(() => {
    dispatch(subscribeFiatWithdrawal());
    return () => void dispatch(unsubscribeFiatWithdrawal());
  }, [dispatch]);
  // Stands below the hooks because React needs the same hooks on each render; before release the
  // subscription is therefore held while nothing is drawn.
  if (trade.status !== 'released') return null;
  return (
    <View testID="released-fiat-withdrawal" style={styles.line}>
      <VText bold>{formatFiatAmount(trade.fiat_amount, trade.offer_data.currency, { unitFormat: 'unit' })}</VText>
      <Lozenge size="md2" variant={colours[fiatWithdrawalStatusClass(withdrawal?.status)]}>
        {wordsOf(withdrawal?.status)}
      </Lozenge>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
});
