/*
 * Renders a strip with the most urgent open trade and, if there are more, a link that counts the
 * others. The trade's line subscribes to its channel while it is mounted, and shows the reader's
 * own task or else the state of the trade, with a countdown where there is a deadline. The words
 * come from the functions and hooks in `../now`, so the strip and those who use them elsewhere
 * agree.
 */
import { useEffect } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { subscribeTradeChannel, unsubscribeTradeChannel } from '../actions';
import { displayedFor, paymentDeadline, useTradeTitle } from '../model';
import { mostUrgentFirst, ownTask } from '../now/ownTask';
import { titleOfStatus, titleOfTask } from '../now/situation';
import { useAmountThatMatters } from '../now/useAmountThatMatters';
import { useCoinToSend } from '../now/useCoinToSend';
import { useOwnTask } from '../now/useOwnTask';
import type { TradeWithRole } from '../records';
import { useFreshOpenTrades } from './slice';

/** The open trade that is most urgent, in one line, as it changes: its time runs wherever somebody looks. */
export function OpenTrades() {
  // With no open trades `first` is undefined and nothing is rendered. The line is keyed by the
  // trade's ref, so when another trade becomes the most urgent, it mounts afresh.
  const [first, ...others] = mostUrgentFirst(useFreshOpenTrades());
  if (!first) return null;
  return (
    <Container testID="open-trades">
      <View style={styles.strip}>
        <OpenTrade key={first.trade.ref} tradeWithRole={first} />
        {others.length > 0 && <MoreTrades count={others.length} />}
      </View>
    </Container>
  );
}

function OpenTrade({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const dispatch = useDispatch();
  const isWide = useLgScreen();
  const hasRoom = useWindowDimensions().width >= 360;
  const { ref, coin_currency: mode } = tradeWithRole.trade;
  // The cleanup leaves the channel of the old ref before the next one is joined, and on unmount.
  // `void` drops what `dispatch` returns, as a cleanup should return nothing.
  useEffect(() => {
    dispatch(subscribeTradeChannel(ref));
    return () => void dispatch(unsubscribeTradeChannel(ref));
  }, [dispatch, ref]);

  // This hook also asks for the wallet's balance. `useCoinToSend` below only reads it, so it
  // depends on this call.
  const task = useOwnTask(tradeWithRole);
  const { isCovered } = useCoinToSend(tradeWithRole);
  // A task without a deadline shows no countdown; it doesn't fall back to the payment's. The timer
  // is keyed by the deadline, so a changed one starts it anew, and one that has passed starts at
  // 0.
  const deadline = task ? task.deadline : paymentDeadline(tradeWithRole);
  // Called even when a task hides its result, because hooks have to run in the same order on each
  // render.
  const state = useStateInWords(tradeWithRole);
  return (
    <Pressable {...usePageLink({ type: 'root.trade', payload: { ref, mode } })} style={styles.trade}>
      <View style={[styles.words, isWide ? styles.oneLine : styles.twoLines]}>
        <VText bold color="primaryA" numberOfLines={isWide ? 1 : 2}>
          {task ? translate(task.textKey) : isCovered ? translate('statusAwaiting') : state}
        </VText>
        <VText type={isWide ? 'l3' : 'l5'} color="text600" numberOfLines={1} style={styles.shrinks}>
          {useWhatAndWithWhom(tradeWithRole)}
        </VText>
      </View>
      {deadline !== undefined && (
        <VText bold type="l3">
          <CountdownTimer key={deadline} initialTimeRemaining={Math.max(0, deadline - Date.now())} />
        </VText>
      )}
      {hasRoom && <Icon name="right" size={16} color="primaryA" />}
    </Pressable>
  );
}

/** How a trade stands in which others have to act. */
function useStateInWords(one: TradeWithRole) {
  const { title } = useTradeTitle(one, true);
  // The title of the task goes first, as it corrects the status: a stopped trade mustn't read like
  // one that waits for money.
  return titleOfTask(one) || title || titleOfStatus(one);
}

/**
 * Keys that `ownTask` may return. One that isn't listed here leaves the amount out of the line.
 */
const MONEY_TASKS = ['trade_task_pay', 'trade_task_say_paid', 'payment', 'trade_task_release'];

/** Whoever has to pay, or to look for a payment, reads how much: they know a trade by that. */
function useWhatAndWithWhom(one: TradeWithRole) {
  const { trade, partner, role } = one;
  const amount = useAmountThatMatters(one);
  const words = { partner: partner.username, coin: displayedFor(one, trade.coin_currency) };
  // A buyer with `trade_task_pay` reads the amount, while a seller with `trade_task_deposit` reads
  // only the coin and the partner. An amount that isn't known yet also gives the shorter text.
  return amount && MONEY_TASKS.includes(ownTask(one)?.textKey ?? '')
    ? translate(`trade_open_money_${role}`, { ...words, amount })
    : translate(`trade_open_${role}`, words);
}

/**
 * `count` leaves out the trade that is already shown: with three open trades it is 2.
 */
const MoreTrades = ({ count }: { count: number }) => (
  <Pressable {...usePageLink({ type: 'root.dashboard.escrow.trades' })} style={styles.others}>
    <VText bold type="l4" color="primaryA" align="center">
      {translate('trade_open_more', { count })}
    </VText>
  </Pressable>
);

/**
 * The strip has a fixed height and clips what exceeds it, so text that is added to a line has to
 * fit into 48.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    height: 48,
    marginTop: 12,
    borderRadius: 4,
    overflow: 'hidden',
    backgroundColor: COLORS.violet50,
  },
  trade: {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    flexShrink: 1,
    gap: 8,
    paddingLeft: 12,
    paddingRight: 8,
  },
  words: { flexGrow: 1, flexShrink: 1 },
  oneLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  // A long task takes both lines: its last word is often the one that matters more than with whom one trades.
  twoLines: { maxHeight: 40, overflow: 'hidden' },
  shrinks: { flexShrink: 1 },
  others: {
    justifyContent: 'center',
    maxWidth: 96,
    minWidth: 48,
    paddingHorizontal: 8,
    borderLeftWidth: 2,
    borderLeftColor: COLORS.gray50,
  },
});
