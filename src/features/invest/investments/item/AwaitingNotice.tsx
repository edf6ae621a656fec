/*
 * Tells that an investment waits for its deposit, with a countdown unless a trade that is still
 * open brings the money. The seconds left in the record are turned into a fixed moment, and
 * TimeLeft counts down to that.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isTradeClosed } from '@/features/p2p/trade-room/model';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import type { InvestmentRecord } from '../records';

/**
 * Ten minutes in milliseconds; with less than that left, the time turns red.
 */
const SOON = 600_000;

/** How long the money for an investment may take to come. A trade that brings it has its own time. */
export function AwaitingNotice({ deposit_seconds_to_deadline: seconds, known_at, trade_with_role }: InvestmentRecord) {
  // Stands in for a missing known_at. It is kept in state, or each render would push the deadline
  // back.
  const [firstSeen] = useState(Date.now);
  const isBeingPaid = !!trade_with_role && !isTradeClosed(trade_with_role.trade.status);
  // In milliseconds: 500 seconds left put the deadline 500,000 ms after the record came.
  const deadline = (known_at ?? firstSeen) + seconds * 1000;
  return (
    <View style={styles.notice}>
      <Lozenge size="md" variant="warning-light">
        {translate('investment_waiting_for_deposit')}
      </Lozenge>
      {!isBeingPaid && (
        <>
          <VText>{translate('auto_cancel_after')}</VText>
          <TimeLeft key={deadline} deadline={deadline} />
        </>
      )}
    </View>
  );
}

function TimeLeft({ deadline }: { deadline: number }) {
  // Worked out once per mount, which is enough because the deadline is also the key: a new one
  // mounts a new timer. A deadline that has passed gives 0.
  const [left] = useState(() => Math.max(0, deadline - Date.now()));
  const [isSoon, setSoon] = useState(left < SOON);
  return (
    <VText testID="time-to-deposit" bold italic color={isSoon ? 'red500' : undefined}>
      <CountdownTimer initialTimeRemaining={left} interval={1000} onTick={ms => ms < SOON && setSoon(true)} />
    </VText>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 6 },
});
