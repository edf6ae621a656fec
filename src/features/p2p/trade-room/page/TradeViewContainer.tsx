/*
 * Builds the body of a trade's page from one TradeWithRole. The role picks the perspective, while
 * the phase, the unread terms and the place of the commands decide whether coin, payment and
 * buttons appear. Coin, payment and chat are made first as elements and then put into one of two
 * slots, so their order can change without anything showing twice.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isWeb } from '@/platform/target';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { TradeActionsPanel } from '../actions-panel';
import { LockedCoin } from '../buyer/LockedCoin';
import { TradeBuyerPerspective } from '../buyer/TradeBuyerPerspective';
import { FunctionalButtons } from '../commands/FunctionalButtons';
import { useCommandPlace } from '../commands/useCommandPlace';
import { TradeFacts } from '../facts';
import { ReceivedTradeFeedback, TradeFeedbackFormContainer } from '../feedback';
import { TradeThread } from '../messages';
import { getTradePhaseByTradeStatus } from '../model';
import { CopiableTradeRef } from '../now/CopiableTradeRef';
import { isWaitingToBePicked } from '../now/situation';
import { PaymentInformation, useMustReadTerms } from '../payment-information';
import type { TradeWithRole } from '../records';
import { TradeSellerPerspective } from '../seller/TradeSellerPerspective';
import { ChatLink } from './ChatLink';

const perspectives = { buyer: TradeBuyerPerspective, seller: TradeSellerPerspective };

/** Everything about one trade, for one of its two people. In wide windows their chat stands beside it. */
export function TradeViewContainer({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, role, partner } = tradeWithRole;
  const Perspective = perspectives[role];
  // Apps keep one column however wide they are, as the sticky chat column relies on styles that
  // only browsers know. The hook stands first so that it runs on every render.
  const hasThreadBeside = useLgScreen() && isWeb;
  // Coin and payment both hang on this: once payment is stopped, the account to pay to disappears
  // even though the coin is still locked.
  const isLocked = getTradePhaseByTradeStatus(trade.status) === 'locked' && !trade.is_payment_stopped;
  const place = useCommandPlace(tradeWithRole);
  // Until they have paid, buyers look for the account; from then on they worry about the coin.
  const hasPaid = role === 'buyer' && (trade.status === 'paid' || trade.status === 'disputed');
  const coin = isLocked && role === 'buyer' && <LockedCoin tradeWithRole={tradeWithRole} />;
  // With the commands in the footer, the page docks the terms there, and the payment information
  // waits until they are agreed to. The hook must come before the check of the place, or a change
  // of place would change the number of hooks called.
  const hasTermsBelow = useMustReadTerms(tradeWithRole) && place === 'footer';
  const payment = isLocked && !isWaitingToBePicked(tradeWithRole) && !hasTermsBelow && (
    <PaymentInformation tradeWithRole={tradeWithRole} />
  );
  // When the window crosses the width, this lands under another parent, so React mounts the chat
  // anew and its local state is lost.
  const thread = <TradeThread tradeWithRole={tradeWithRole} />;
  return (
    <View style={hasThreadBeside && styles.columns}>
      <View style={hasThreadBeside && styles.trade}>
        <View style={styles.heading}>
          <View>
            <CopiableTradeRef tradeWithRole={tradeWithRole} />
          </View>
          {!hasThreadBeside && <ChatLink tradeRef={trade.ref} />}
        </View>
        <Perspective tradeWithRole={tradeWithRole} />
        {hasPaid ? coin : payment}
        <TradeActionsPanel tradeWithRole={tradeWithRole} />
        {trade.status === 'released' && <TradeFeedbackFormContainer tradeWithRole={tradeWithRole} />}
        {trade.feedback?.score && (
          <Card>
            <ReceivedTradeFeedback trade={trade} otherUser={partner.username} />
          </Card>
        )}
        {!hasThreadBeside && thread}
        {hasPaid ? payment : coin}
        <TradeFacts tradeWithRole={tradeWithRole} />
      </View>
      {hasThreadBeside && (
        <View style={styles.beside}>
          <View style={styles.inSight}>
            {place === 'beside' && (
              <Card>
                <FunctionalButtons tradeWithRole={tradeWithRole} />
              </Card>
            )}
            {thread}
          </View>
        </View>
      )}
    </View>
  );
}

/**
 * The columns share the width 7 to 5. The chat's height follows the window: 900 pixels give 724,
 * 1000 would give 824 and are held at 800, 600 would give 424 and are raised to 480. ViewStyle
 * knows neither sticky nor calc, hence the cast.
 */
const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: 24 },
  trade: { flex: 7 },
  beside: { flex: 5, paddingTop: 12 },
  // Below the website's header, and short enough to be whole before anybody scrolls.
  inSight: {
    position: 'sticky',
    top: 77,
    height: 'calc(100vh - 176px)',
    minHeight: 480,
    maxHeight: 800,
    marginBottom: 12,
  } as unknown as ViewStyle,
  heading: { minHeight: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
});
