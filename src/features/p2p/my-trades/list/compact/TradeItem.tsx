import { Pressable, StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Surface } from '@/ui/base/Surface';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import {
  isTradeClosed,
  ownTask,
  useTradeQuantityReceive,
  useTradeQuantitySend,
  useTradeStatus,
  useTradeType,
} from '../../../trade-room';
import type { TradeWithRole } from '../../../trade-room/records';
import { FollowToggle } from '../../followed';
import { StatusSection } from './StatusSection';
import { TimeRemaining } from './TimeRemaining';
import { UnreadMessages } from './UnreadMessages';

/** One trade: what of how much, with whom, how it stands, and whether it waits for its reader. */
export const MemoTradeItem = withComponentMemo(({ tradeWithRole }: { tradeWithRole: TradeWithRole }) => {
  const { role, trade, partner } = tradeWithRole;
  const { ref, coin_currency: mode, status } = trade;
  const link = usePageLink({ type: 'root.trade', payload: { ref, mode }, query: { from_list: 'true' } });
  const { text, color } = useTradeType(tradeWithRole);
  const [sent, received] = [useTradeQuantitySend(tradeWithRole), useTradeQuantityReceive(tradeWithRole)];
  const coins = role === 'buyer' ? received : sent;
  const task = ownTask(tradeWithRole);
  const taskText = task && translate(task.textKey);
  const { text: statusText } = useTradeStatus(tradeWithRole);
  return (
    <Surface
      testID={`trade-item-${ref}`}
      onPress={link.onPress}
      isShortcut
      hoverColor={COLORS.violet40}
      style={[styles.card, { borderLeftColor: role === 'buyer' ? COLORS.green500 : COLORS.red500 }]}
    >
      <View style={styles.facts}>
        <View style={styles.row}>
          <Pressable {...link} style={styles.grows}>
            <VText bold>
              <VText color={color}>{text}</VText>
              {` ${coins.formattedAmount} ${coins.displayedCurrency}`}
            </VText>
          </Pressable>
          <VText bold style={styles.figures}>
            {formatFiatAmount(trade.fiat_amount, trade.fiat_currency, { unitFormat: 'unit' })}
          </VText>
        </View>
        <View style={styles.row}>
          <VText type="l4" color="text500" numberOfLines={1} style={styles.shrinks}>
            {`${partner.username} · ${ref}`}
          </VText>
          {!isTradeClosed(status) && <UnreadMessages tradeRef={ref} />}
          <View style={styles.grows} />
          {status === 'released' && (
            <FollowToggle followableType="Trade" followableId={trade.id} isFollowed={trade.is_followed} />
          )}
        </View>
        {/* Some trades stand where their reader has to act: that is said once. */}
        {statusText !== taskText && <StatusSection tradeWithRole={tradeWithRole} />}
      </View>
      {task && (
        <View style={[styles.row, styles.task]}>
          <VText type="l3" bold color="primaryA" style={styles.grows}>
            {taskText}
          </VText>
          {task.deadline !== undefined && <TimeRemaining deadline={task.deadline} />}
          <Icon icon="right" size={16} color="primaryA" />
        </View>
      )}
    </Surface>
  );
}, 'MemoTradeItem');

const styles = StyleSheet.create({
  card: { borderLeftWidth: 3, borderRadius: 4, backgroundColor: COLORS.white, overflow: 'hidden' },
  facts: { gap: 6, padding: 12 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grows: { flexGrow: 1, flexShrink: 1 },
  shrinks: { flexShrink: 1 },
  figures: { fontVariant: ['tabular-nums'] },
  task: { minHeight: 44, paddingVertical: 8, paddingHorizontal: 12, backgroundColor: COLORS.violet50 },
});
