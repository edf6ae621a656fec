/*
 * Puts the parts of a trade below each other: its status as a heading, then the payment
 * information, the figures and the chat. Each part gets the same trade with its role and works out
 * for itself what to show.
 */
import { VText } from '@/ui/kit/VText';
import { TradeFacts } from '../facts';
import { TradeThread } from '../messages';
import { useTradeStatus } from '../model';
import { PaymentInformation } from '../payment-information';
import type { TradeWithRole } from '../records';

/** Everything about one trade, for one of its two people. */
export function TradeViewContainer({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  return (
    <>
      <VText type="h4">{useTradeStatus(tradeWithRole).text}</VText>
      <PaymentInformation tradeWithRole={tradeWithRole} />
      <TradeFacts tradeWithRole={tradeWithRole} />
      <TradeThread tradeWithRole={tradeWithRole} />
    </>
  );
}
