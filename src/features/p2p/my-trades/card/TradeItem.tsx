/*
 * Lays out one trade as its reader's side sees it: amounts, price, reference, status and, once
 * released, the time. The reader's role picks the coin amount, the colour and the wording, while
 * the trade's status decides which of the optional parts appear. The same record, completed with a
 * moment at which it was known, feeds both the task that the frame shows and the countdown beside
 * the status, so the two reckon from the same facts. Pressing the card opens the trade's room.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatCoinAmount, formatFiatAmount } from '@/core/amounts';
import { formatDateString } from '@/core/dates';
import type { RouteAction } from '@/core/location/records';
import { translate, withColon } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { getTradePrice, nextDeadline, useOwnTask } from '../../trade-room';
import type { TradeWithRole } from '../../trade-room/records';
import { FollowToggle } from '../followed';
import { statusOfCard } from './statusOfCard';
import { TradeFrame } from './TradeFrame';

interface TradeItemProps {
  /** All of it: whoever has paid may only be known from what the seller's bank has reported. */
  one: TradeWithRole;
  /**
   * Handed in by the list rather than taken from a hook here; the card calls it with the trade's
   * ref and a mark that the reader came from a list.
   */
  stateGo(route: RouteAction): void;
  /**
   * Not enough alone: the toggle also needs a released trade, and it hides itself where the server
   * has not published following.
   */
  allowFollowing?: boolean;
  /** Else its facts stand below each other. */
  layout?: 'horizontal';
}

export function TradeItem({ one, stateGo, allowFollowing, layout }: TradeItemProps) {
  const { trade, role } = one;
  const { id, ref, status, coin_currency, fiat_amount, offer_data, released_at } = trade;
  // The function itself is passed, so React calls it once, on mount. Calling Date.now() in the
  // render instead would move the moment on with every render, and whatever is reckoned from it
  // would move too.
  const [firstSeen] = useState(Date.now);
  // A known_at that came with the trade wins; the time of the first render only stands in for a
  // missing one.
  const tradeWithRole = { ...one, known_at: one.known_at ?? firstSeen };
  // The two sides don't share one figure: the buyer reads what arrives, the seller what leaves.
  const coinAmount = role === 'buyer' ? trade.buyer_receiving_coin_amount : trade.seller_sending_coin_amount;
  const isReleased = status === 'released';
  const { formattedPrice, displayedPairCurrency } = getTradePrice(trade);
  const { text, variant } = statusOfCard(one);
  // This goes to the frame, which draws its strip only if there is a task. For an unpaid trade the
  // frame is told to leave the time out, since TimeLeft already shows it next to the status.
  const task = useOwnTask(tradeWithRole);
  return (
    <TradeFrame
      tradeWithRole={tradeWithRole}
      task={task}
      saysTime={status === 'unpaid'}
      testID={`trade-item trade-${ref} as-${role}`}
      onPress={() => stateGo({ type: 'root.trade', payload: { ref }, query: { from_list: 'true' } })}
    >
      <View testID={layout && `trade-item-${ref}`} style={[styles.facts, layout && styles.horizontal]}>
        <View style={styles.column}>
          <Section label={translate('value')}>
            <VText bold>{formatCoinAmount(coinAmount, coin_currency, { unitFormat: 'unit' })}</VText>
          </Section>
          <Section label={translate('tradeValue')}>
            <VText color={role === 'buyer' ? 'green500' : 'red500'}>
              {formatFiatAmount(fiat_amount, offer_data.currency, { unitFormat: 'unit' })}
            </VText>
            <VText>{translate(role === 'buyer' ? 'tradePrefixBuyer' : 'tradePrefixSeller')}</VText>
          </Section>
        </View>
        <View style={styles.column}>
          <Section label={translate('price')}>
            <VText>{`${formattedPrice} ${displayedPairCurrency}`}</VText>
          </Section>
          <Section label={translate('reference')}>
            <Lozenge size="md" variant="cancel-light">
              {ref}
            </Lozenge>
          </Section>
        </View>
        <View style={styles.column}>
          <Section label={translate('status')}>
            <Lozenge size="md" variant={variant} testID={`trade-status-${status}`}>
              {text}
            </Lozenge>
            {status === 'unpaid' && <TimeLeft tradeWithRole={tradeWithRole} />}
          </Section>
          {isReleased && released_at && (
            <Section label={translate('time')}>
              <VText testID="time">{formatDateString(released_at)}</VText>
            </Section>
          )}
        </View>
        {allowFollowing && isReleased && (
          <FollowToggle followableType="Trade" followableId={id} isFollowed={trade.is_followed} />
        )}
      </View>
    </TradeFrame>
  );
}

/**
 * One labelled fact. The label keeps a fixed width and a single line, so that values line up,
 * while the value may wrap, as an amount followed by its wording does on a narrow card.
 */
const Section = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.section}>
    <VText type="l3" bold numberOfLines={1} style={styles.label}>
      {withColon(label)}
    </VText>
    <View style={styles.value}>{children}</View>
  </View>
);

function TimeLeft({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  // May be undefined, and then no timer is drawn at all, rather than one that stands at zero.
  const deadline = nextDeadline(tradeWithRole);
  if (deadline === undefined) return null;
  // The timer is given a length and not a moment, so the deadline serves as its key: a new
  // deadline mounts a new timer with a fresh start. A deadline that passed 5 seconds ago gives 0,
  // not -5000.
  return (
    <VText bold>
      <CountdownTimer key={deadline} initialTimeRemaining={Math.max(0, deadline - Date.now())} />
    </VText>
  );
}

const styles = StyleSheet.create({
  facts: { gap: 4, paddingVertical: 12, paddingHorizontal: 16 },
  horizontal: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
  column: { flexGrow: 1, flexShrink: 1, gap: 4 },
  section: { flexDirection: 'row', gap: 8 },
  // The values stand below each other, too.
  label: { width: 124, flexShrink: 0 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', flexShrink: 1, columnGap: 6 },
});
