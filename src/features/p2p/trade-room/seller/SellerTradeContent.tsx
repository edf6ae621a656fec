import { TradeDepositAdressContainer } from '../deposit-address';
import { lacksMoneyToSell } from '../model';
import { hasArrived } from '../now/situation';
import { TradeBackToWallet } from '../now/TradeBackToWallet';
import { TradeNow } from '../now/TradeNow';
import type { TradeWithRole } from '../records';
import { ReleasedFiatWithdrawalPanel } from './ReleasedFiatWithdrawalPanel';
import { TradeSellerCountdown } from './TradeSellerCountdown';

/** What the seller reads and does, by the phase of the trade. */
export function SellerTradeContent({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { status, is_payment_stopped: isStopped } = tradeWithRole.trade;
  // The coin goes in seconds once the money has arrived: minutes to check it would be a false promise.
  const hasTime = !isStopped && !hasArrived(tradeWithRole);
  return (
    <TradeNow
      tradeWithRole={tradeWithRole}
      countdown={hasTime && <TradeSellerCountdown tradeWithRole={tradeWithRole} />}
    >
      {status === 'awaiting' && !lacksMoneyToSell(tradeWithRole) && (
        <TradeDepositAdressContainer tradeWithRole={tradeWithRole} />
      )}
      {status === 'released' && <TradeBackToWallet />}
      {tradeWithRole.fiat_withdrawal_details && <ReleasedFiatWithdrawalPanel tradeWithRole={tradeWithRole} />}
    </TradeNow>
  );
}
