/*
 * Puts together the buyer's page of a trade: the phase with its countdown first, then payments
 * that may belong to it, the continuation of a purchase, alerts and the withdrawal address. The
 * whole record goes to most parts, and several decide for themselves whether they show anything.
 * What is decided here are the merchant button, the alert and the address.
 */
import { isBuilt } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { SimilarTransactionsList } from '../arrivals/SimilarTransactionsList';
import { ContinuePurchase } from '../continuation';
import { getTradePhaseByTradeStatus } from '../model';
import { mustNotPay } from '../now/situation';
import type { TradeWithRole } from '../records';
import { BuyerPhaseContent } from './BuyerPhaseContent';
import { TradeBuyerAlertMessage, warningInDispute } from './TradeBuyerAlertMessage';
import { TradeGoToMerchantButton } from './TradeGoToMerchantButton';
import { TradeWithdrawalAddress } from './TradeWithdrawalAddress';

/** A trade as its buyer sees it. */
export function TradeBuyerPerspective({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  // The address card is shown while there is an address but no coin_withdrawal yet; once there is
  // one, the card goes.
  const { trade, coin_withdrawal_address, coin_withdrawal } = tradeWithRole;
  // Nothing goes anywhere from a trade that came to nothing, or that nobody may pay.
  const brings = getTradePhaseByTradeStatus(trade.status) !== 'cancelled' && !mustNotPay(tradeWithRole);
  // The merchant button needs both a tradable_ref and a payment page that isBuilt reports, so it
  // does not lead to a missing screen.
  return (
    <>
      <BuyerPhaseContent tradeWithRole={tradeWithRole} />
      <SimilarTransactionsList tradeWithRole={tradeWithRole} />
      <ContinuePurchase tradeWithRole={tradeWithRole} />
      {trade.tradable_ref && isBuilt('root.merchantPaymentPay') && (
        <TradeGoToMerchantButton tradableRef={trade.tradable_ref} />
      )}
      <TradeBuyerAlertMessage
        trade={trade}
        hiddenAlert={mustNotPay(tradeWithRole)} // the page speaks of nothing else
        contentNoBanned={{
          type: 'warning',
          content: trade.status === 'disputed' && warningInDispute(trade),
        }}
      />
      {brings && coin_withdrawal_address && !coin_withdrawal && (
        <Card>
          <TradeWithdrawalAddress tradeWithRole={tradeWithRole} />
        </Card>
      )}
    </>
  );
}
