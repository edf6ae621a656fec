/*
 * Fills the `TradeNow` frame with the seller's parts, picked from the trade's status and its fiat
 * withdrawal details. The deposit address belongs to 'awaiting' and the way back to the wallet to
 * 'released', so these two never meet; the withdrawal panel depends on its details alone and can
 * join either.
 */
import { TradeBackToWallet } from '../buyer/TradeBackToWallet';
import { TradeDepositAdressContainer } from '../deposit-address';
import { getTradePhaseByTradeStatus } from '../model';
import { TradeNow } from '../now/TradeNow';
import type { TradeWithRole } from '../records';
import { ReleasedFiatWithdrawalPanel } from './ReleasedFiatWithdrawalPanel';
import { TradeSellerCountdown } from './TradeSellerCountdown';

/** What the seller reads and does, by the phase of the trade. */
export function SellerTradeContent({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { status } = tradeWithRole.trade;
  // In this phase `TradeNow` gets false instead of a countdown element.
  const isWaitingForMoney = getTradePhaseByTradeStatus(status) === 'awaiting_fiat';
  return (
    <TradeNow
      tradeWithRole={tradeWithRole}
      countdown={!isWaitingForMoney && <TradeSellerCountdown tradeWithRole={tradeWithRole} />}
    >
      {status === 'awaiting' && <TradeDepositAdressContainer tradeWithRole={tradeWithRole} />}
      {status === 'released' && <TradeBackToWallet />}
      {tradeWithRole.fiat_withdrawal_details && <ReleasedFiatWithdrawalPanel tradeWithRole={tradeWithRole} />}
    </TradeNow>
  );
}
