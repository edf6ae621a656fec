/*
 * Draws one trade of the compact list inside a TradeFrame, which is given the reader's task, if
 * there is one. The same parts serve both widths: on a wide screen they stand in one row with the
 * price, on a narrow one the partner moves to a line below. What, WithWhom and Money each take the
 * whole trade and pick out what they need.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { formatFiatAmount } from '@/core/amounts';
import { usePageLink } from '@/core/location/pageLink';
import { beforeValue, translate } from '@/i18n';
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { Icon } from '@/ui/classic/Icon';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import {
  getTradePrice,
  isTradeClosed,
  useOwnTask,
  useTradeQuantityReceive,
  useTradeQuantitySend,
  useTradeStatus,
  useTradeType,
} from '../../../trade-room';
import type { TradeWithRole } from '../../../trade-room/records';
import { TradeFrame } from '../../card';
import { FollowToggle } from '../../followed';
import { StatusSection } from './StatusSection';
import { UnreadMessages } from './UnreadMessages';

interface Props {
  tradeWithRole: TradeWithRole;
}

/** One trade: what of how much, with whom, how it stands, and whether it waits for its reader. */
export const MemoTradeItem = withComponentMemo(({ tradeWithRole }: Props) => {
  const { ref, coin_currency: mode } = tradeWithRole.trade;
  // The link serves twice: the frame takes its onPress, and the Pressable around the heading takes
  // all of it. The query tells the trade's page that the reader came from the list.
  const link = usePageLink({ type: 'root.trade', payload: { ref, mode }, query: { from_list: 'true' } });
  const isWide = useLgScreen();
  const task = useOwnTask(tradeWithRole);
  // The status is compared with the task as translated text, since that is what the reader would
  // see twice. Without a task the comparison is with undefined, so the status is shown.
  const { text: statusText } = useTradeStatus(tradeWithRole);
  // Some trades stand where their reader has to act: that is said once.
  const saysStatus = statusText !== (task && translate(task.textKey));
  return (
    <TradeFrame
      tradeWithRole={tradeWithRole}
      task={task}
      testID={`trade-item-${ref}`}
      onPress={link.onPress}
      isShortcut
      isRow
    >
      <View style={[styles.facts, isWide && styles.oneRow]}>
        <View style={[styles.row, isWide && styles.head]}>
          <View style={styles.grows}>
            <Pressable {...link}>
              <What tradeWithRole={tradeWithRole} />
            </Pressable>
            {isWide && <WithWhom tradeWithRole={tradeWithRole} />}
          </View>
          <Money tradeWithRole={tradeWithRole} hasPrice={isWide} />
        </View>
        {!isWide && <WithWhom tradeWithRole={tradeWithRole} />}
        {saysStatus && (
          <View style={isWide && styles.grows}>
            <StatusSection tradeWithRole={tradeWithRole} />
          </View>
        )}
        {isWide && !task && <Icon icon="right" size={16} color="text500" />}
      </View>
    </TradeFrame>
  );
}, 'MemoTradeItem');

/**
 * The coin amount is the one that moves for this reader: a buyer receives coins, and anybody else
 * sends them. Both hooks run for either role, because hooks must be called in the same order at
 * each render.
 */
function What({ tradeWithRole }: Props) {
  const { text, color } = useTradeType(tradeWithRole);
  const [sent, received] = [useTradeQuantitySend(tradeWithRole), useTradeQuantityReceive(tradeWithRole)];
  const coins = tradeWithRole.role === 'buyer' ? received : sent;
  return (
    <VText bold>
      <VText color={color}>{beforeValue(text)}</VText>
      {`${coins.formattedAmount} ${coins.displayedCurrency}`}
    </VText>
  );
}

/**
 * What stands at the end depends on the status: unread messages count only until the trade is
 * closed, and following is offered only once it is released. The empty growing view between them
 * pushes the toggle to the right edge.
 */
function WithWhom({ tradeWithRole: { trade, partner } }: Props) {
  const { id, ref, status, is_followed } = trade;
  return (
    <View style={styles.row}>
      <VText type="l4" color="text600" numberOfLines={1} style={styles.shrinks}>
        {`${partner.username} · ${ref}`}
      </VText>
      {!isTradeClosed(status) && <UnreadMessages tradeRef={ref} />}
      <View style={styles.grows} />
      {status === 'released' && <FollowToggle followableType="Trade" followableId={id} isFollowed={is_followed} />}
    </View>
  );
}

/**
 * The fiat amount is always shown, but the price only where the caller has room for it, which here
 * means a wide screen.
 */
function Money({ tradeWithRole: { trade }, hasPrice }: Props & { hasPrice: boolean }) {
  const { formattedPrice, displayedPairCurrency } = getTradePrice(trade);
  return (
    <View>
      <VText bold align="right" style={styles.figures}>
        {formatFiatAmount(trade.fiat_amount, trade.fiat_currency, { unitFormat: 'unit' })}
      </VText>
      {hasPrice && (
        <VText type="l4" align="right" color="text600" style={styles.figures}>
          {`${formattedPrice} ${displayedPairCurrency}`}
        </VText>
      )}
    </View>
  );
}

/**
 * Figures use digits of equal width, so that amounts in neighbouring rows line up.
 */
const styles = StyleSheet.create({
  facts: { gap: 6, padding: 12 },
  oneRow: { flexDirection: 'row', alignItems: 'center', gap: 24, paddingVertical: 8, paddingHorizontal: 16 },
  // The same for every trade, so that amounts and states stand below each other.
  head: { width: 420 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  grows: { flexGrow: 1, flexShrink: 1 },
  shrinks: { flexShrink: 1 },
  figures: { fontVariant: ['tabular-nums'] },
});
