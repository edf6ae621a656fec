/*
 * Lays out a released trade from top to bottom: check mark, title, main amount, what was given for
 * it and in what time, then what comes next. TradeNow returns this in place of its card once the
 * phase is 'released' and hands its children through, so they stand below the button for the next
 * trade. That button gets this trade's ref, and a new ref makes it load the open trades again.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDurationInWords, parseMoment } from '@/core/dates';
import { translate } from '@/i18n';
import { Icon } from '@/ui/classic/Icon';
import { VText } from '@/ui/kit/VText';
import { useTradeQuantitySend } from '../model';
import type { TradeWithRole } from '../records';
import { AmountThatMatters } from './AmountThatMatters';
import { NextTrade } from './NextTrade';
import { whatHappensNext } from './situation';
import { TradeTitle } from './TradeTitle';

interface TradeDoneProps {
  tradeWithRole: TradeWithRole;
  children?: ReactNode;
}

/** The good end: what one has now, and what it cost. */
export function TradeDone({ tradeWithRole, children }: TradeDoneProps) {
  const { trade } = tradeWithRole;
  const given = useTradeQuantitySend(tradeWithRole);
  // unix() counts whole seconds: 10:00:00 to 10:02:30 gives 150. A moment that is missing becomes
  // NaN, and so does the difference; with 0 instead, a missing created_at would read as decades.
  const seconds =
    (parseMoment(trade.released_at)?.unix() ?? Number.NaN) - (parseMoment(trade.created_at)?.unix() ?? Number.NaN);
  return (
    <View testID="trade-now" style={styles.page}>
      <Icon icon="check" color="white" bgColor="green500" bgShape="circle" size={72} />
      <View aria-live="polite" style={styles.words}>
        <TradeTitle tradeWithRole={tradeWithRole} />
        <AmountThatMatters tradeWithRole={tradeWithRole} align="center" />
        <VText color="text600" align="center">
          {translate('trade_given_for_it', {
            given: `${given.formattedAmount} ${given.displayedCurrency}`,
            time: formatDurationInWords(seconds) ?? '',
          })}
        </VText>
        <VText color="text600" align="center">
          {whatHappensNext(tradeWithRole)}
        </VText>
      </View>
      <View style={styles.wayOn}>
        <NextTrade after={trade.ref} />
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 20, paddingVertical: 24 },
  words: { alignItems: 'center', gap: 4 },
  wayOn: { alignSelf: 'stretch', gap: 12 },
});
