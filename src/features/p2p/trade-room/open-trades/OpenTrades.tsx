import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { displayCurrency } from '@/core/amounts';
import { useStateGo } from '@/core/location';
import { selectActiveTradesCount } from '@/core/session';
import { translate } from '@/i18n';
import { Container } from '@/ui/base/Container';
import { IconWithText } from '@/ui/classic/IconWithText';
import { Button } from '@/ui/kit/Button';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import { RootLink } from '@/ui/shared/RootLink';
import { loadOpenTrades, subscribeTradeChannel, unsubscribeTradeChannel } from '../actions';
import { paymentDeadline } from '../model';
import { mostUrgentFirst, ownTask } from '../now/ownTask';
import { TradeTitle } from '../now/TradeTitle';
import { useAmountThatMatters } from '../now/useAmountThatMatters';
import type { TradeWithRole } from '../records';
import { useOpenTrades } from './slice';

/** More of them would push the page itself out of sight. */
const MOST = 1;

/** Each open trade with what it waits for and how long, as it changes: its time runs wherever somebody looks. */
export function OpenTrades() {
  const dispatch = useDispatch();
  const count = useSelector(selectActiveTradesCount);
  const trades = mostUrgentFirst(useOpenTrades());
  useEffect(() => void dispatch(loadOpenTrades()), [dispatch, count]);
  if (trades.length === 0) return null;
  return (
    <Container testID="open-trades">
      <View style={styles.list}>
        {trades.slice(0, MOST).map(one => (
          <OpenTrade key={one.trade.ref} tradeWithRole={one} />
        ))}
        {trades.length > MOST && (
          <RootLink isTarget to={{ type: 'root.dashboard.escrow.trades' }}>
            {translate('trade_open_more', { count: trades.length - MOST })}
          </RootLink>
        )}
      </View>
    </Container>
  );
}

function OpenTrade({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { trade, partner, role } = tradeWithRole;
  const { ref, coin_currency: mode } = trade;
  useEffect(() => {
    dispatch(subscribeTradeChannel(ref));
    return () => void dispatch(unsubscribeTradeChannel(ref));
  }, [dispatch, ref]);

  const task = ownTask(tradeWithRole);
  const deadline = task ? task.deadline : paymentDeadline(tradeWithRole);
  const amountText = useAmountThatMatters(tradeWithRole);
  const what = translate(`trade_open_${role}`, { partner: partner.username, coin: displayCurrency(mode) });
  return (
    <Card style={styles.card}>
      <View style={styles.words}>
        <VText type="l4" color="text600">
          {what}
        </VText>
        {task ? (
          <VText heading={2} type="h5">
            {translate(task.textKey)}
          </VText>
        ) : (
          <TradeTitle heading={2} tradeWithRole={tradeWithRole} />
        )}
        <View style={styles.facts}>
          {amountText && <VText>{amountText}</VText>}
          {deadline !== undefined && (
            <IconWithText icon="clock">
              <CountdownTimer key={deadline} initialTimeRemaining={Math.max(0, deadline - Date.now())} />
            </IconWithText>
          )}
        </View>
      </View>
      <Button
        title={translate('trade_go_to')}
        type={task ? 'primary' : 'light'} // where others have to act, nothing hurries
        // Several cards may stand here: each button says which trade it opens.
        accessibilityLabel={[translate('trade_go_to'), what, amountText].filter(Boolean).join(', ')}
        onPress={() => stateGo({ type: 'root.trade', payload: { ref, mode } })}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 12 },
  card: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 200, gap: 4 },
});
