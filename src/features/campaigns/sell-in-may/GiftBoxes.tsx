import { StyleSheet, View } from 'react-native';
import { formatUniAmount } from '@/core/amounts';
import { formatDateTime } from '@/core/dates';
import { translate } from '@/i18n';
import { GiftBox } from './GiftBox';
import type { BoxesLeft, SellInMayCampaign } from './records';

/** Each kind of box beside what brings the next one. */
export const GiftBoxes = ({ campaign }: { campaign: SellInMayCampaign }) => (
  <View style={styles.row}>
    {campaign.spins.map(spin => (
      <GiftBox key={spin.spin_type} spin={spin} {...wordsOf(spin, campaign)} />
    ))}
  </View>
);

function wordsOf({ spin_type, next_at_timestamp }: BoxesLeft, campaign: SellInMayCampaign) {
  if (spin_type === 'daily')
    return {
      title: translate('may_daily'),
      condition: next_at_timestamp
        ? translate('may_next', { time: formatDateTime(next_at_timestamp) })
        : translate('may_last'),
    };
  const inUsdt = (amount: string | number) => formatUniAmount(amount, 'usdt', { unitFormat: 'unit' });
  return {
    title: translate('may_trade'),
    condition: translate('may_for_trades', {
      least: inUsdt(campaign.min_volume_usdt),
      traded: inUsdt(campaign.trade_volume_in_usdt),
    }),
  };
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } });
