import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { formatFixedNumber, multiply } from '@/core/amounts';
import { useCurrentUser } from '@/core/session';
import { inPercent, translate } from '@/i18n';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { RowItem, RowItemLabel, RowItemValue } from '../../trade-room/facts';
import type { TradeWithRole } from '../../trade-room/records';
import { selectTradesEntry } from '../list';
import { UncompletedTradeCountInfoDialog } from './UncompletedTradeCountInfoDialog';

/** Deposits and withdrawals that this person carries out for others, by an offer of their own. */
const isAsBanker = ({ role, trade }: TradeWithRole) =>
  trade.is_fiat_token_trade === true && trade.offer_data.offer_type === (role === 'seller' ? 'sell' : 'buy');

const percent = (rate = 0) => inPercent(formatFixedNumber(multiply(rate, 100)));

/** What somebody has open who moves money for others, and what they earn by it. */
export function BankerPanel() {
  const user = useCurrentUser();
  const { tradesWithRoles } = useSelector(selectTradesEntry('active'));
  const myTradesAsBankerCount = (tradesWithRoles ?? []).filter(isAsBanker).length;
  return (
    <Card testID="banker-panel" style={styles.panel}>
      <View style={styles.row}>
        <VText>{translate('banker_open_trades', { count: myTradesAsBankerCount })}</VText>
        <UncompletedTradeCountInfoDialog />
      </View>
      <RowItem
        label={<RowItemLabel text={translate('banker_commission_now')} />}
        value={<RowItemValue text={percent(user?.current_p2p_trade_shared_fee_rate)} />}
      />
      <RowItem
        label={<RowItemLabel text={translate('banker_commission_next')} />}
        value={<RowItemValue text={percent(user?.next_p2p_trade_shared_fee_rate)} />}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
});
