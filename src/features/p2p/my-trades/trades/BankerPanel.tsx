import { StyleSheet, View } from 'react-native';
import { formatFixedNumber, multiply } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { inPercent, translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { useFreshOpenTrades } from '../../trade-room';
import { RowItem, RowItemLabel, RowItemValue } from '../../trade-room/facts';
import type { TradeWithRole } from '../../trade-room/records';
import { UncompletedTradeCountInfoDialog } from './UncompletedTradeCountInfoDialog';

/** Deposits and withdrawals that this person carries out for others, by an offer of their own. */
const isAsBanker = ({ role, trade }: TradeWithRole) =>
  trade.is_fiat_token_trade === true && trade.offer_data.offer_type === (role === 'seller' ? 'sell' : 'buy');

/** Nothing where no rate is known: after the highest one there is no next, and it isn't 0 %. */
const Commission = ({ label, rate }: { label: string; rate?: number | null }) =>
  typeof rate === 'number' && (
    <RowItem
      label={<RowItemLabel text={label} />}
      value={<RowItemValue text={inPercent(formatFixedNumber(multiply(rate, 100)))} />}
    />
  );

/** What somebody has open who moves money for others, and what they earn by it. */
export function BankerPanel() {
  const user = useCurrentUser();
  // The list below may show another tab, a page of it, or what somebody looks for.
  const myTradesAsBankerCount = useFreshOpenTrades().filter(isAsBanker).length;
  return (
    <Card testID="banker-panel" style={styles.panel}>
      <View style={styles.row}>
        <VText>{translate('banker_open_trades', { count: myTradesAsBankerCount })}</VText>
        <UncompletedTradeCountInfoDialog />
      </View>
      <Commission label={translate('banker_commission_now')} rate={user?.current_p2p_trade_shared_fee_rate} />
      <Commission label={translate('banker_commission_next')} rate={user?.next_p2p_trade_shared_fee_rate} />
    </Card>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
