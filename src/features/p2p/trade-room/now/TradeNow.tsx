import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { useNextFocus } from '@/ui/base/useNextFocus';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';
import { getTradePhaseByTradeStatus } from '../model';
import { useMustConfirmPayment, useMustReadTerms } from '../payment-information';
import { isPaying } from '../payment-information/rules';
import { useSentCodes } from '../payment-information/useSentCodes';
import type { TradeWithRole } from '../records';
import { AmountThatMatters } from './AmountThatMatters';
import { SeeOtherOffers } from './SeeOtherOffers';
import { factsOf, mayHavePaidLate, whatHappensNext } from './situation';
import { TradeDone } from './TradeDone';
import { TradeHeaderContainer } from './TradeHeader';
import { TradeTitle } from './TradeTitle';
import { useCoinToSend, useFreshBalance } from './useCoinToSend';

interface TradeNowProps {
  tradeWithRole: TradeWithRole;
  /** How long somebody has. */
  countdown?: ReactNode;
  /** What belongs to it, such as the coin that is locked, or the way on. */
  children?: ReactNode;
}

/** The first thing to read about a trade: what goes on, how much it is about, what happens next and who has to act. */
export function TradeNow({ tradeWithRole, countdown, children }: TradeNowProps) {
  const mustReadTerms = useMustReadTerms(tradeWithRole);
  const mustConfirm = useMustConfirmPayment(tradeWithRole);
  useFreshBalance(tradeWithRole);
  const { isCovered, isArriving } = useCoinToSend(tradeWithRole);
  const hasSentCode = useSentCodes(tradeWithRole.trade).length > 0 && isPaying(tradeWithRole);
  const next =
    (isCovered && translate('trade_now_seller_covered')) ||
    // Nobody is asked again for the code of a card that they have given away.
    (hasSentCode && translate('trade_now_buyer_card_reopened')) ||
    whatHappensNext(tradeWithRole);
  // Until then no account stands below.
  const first =
    (mustReadTerms && translate('trade_now_buyer_terms', factsOf(tradeWithRole))) ||
    (mustConfirm && translate('trade_now_buyer_to_confirm'));
  const phase = getTradePhaseByTradeStatus(tradeWithRole.trade.status);
  const place = useNextFocus(`${tradeWithRole.trade.status} ${mustReadTerms}`);
  if (phase === 'released') return <TradeDone tradeWithRole={tradeWithRole}>{children}</TradeDone>;
  return (
    <View testID="trade-now" style={styles.card}>
      {phase === 'cancelled' ? <TradeHeaderContainer tradeWithRole={tradeWithRole} /> : countdown}
      {/* Who cannot see the page hears that the trade has moved on. */}
      <View {...place} aria-live="polite" style={styles.words}>
        <TradeTitle tradeWithRole={tradeWithRole} />
        <AmountThatMatters tradeWithRole={tradeWithRole} />
        {/* Of coins that are on their way, the part below tells. */}
        {!isArriving && <VText color="text600">{first || next}</VText>}
      </View>
      {children}
      {phase === 'cancelled' && !mayHavePaidLate(tradeWithRole) && <SeeOtherOffers tradeWithRole={tradeWithRole} />}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { backgroundColor: COLORS.white, borderRadius: 4, overflow: 'hidden', marginBottom: 12 },
  words: { gap: 4, padding: 16 },
});
