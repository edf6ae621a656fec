import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import { SimilarTransactionsList } from '../arrivals/SimilarTransactionsList';
import { hasArrived } from '../now/situation';
import type { TradeWithRole } from '../records';
import { SellerTradeContent } from './SellerTradeContent';
import { TradeSellerAlert } from './TradeSellerAlert';

/** A trade as its seller sees it. */
export function TradeSellerPerspective({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const isPaid = tradeWithRole.trade.status === 'paid' && !hasArrived(tradeWithRole);
  // The newer screens say each thing once: what to deposit, and when the coin goes, stands in their first words.
  const isNewer = useSelector(selectUserP2PV2Enabled);
  return (
    <>
      <SellerTradeContent tradeWithRole={tradeWithRole} />
      {(isPaid || !isNewer) && <TradeSellerAlert tradeWithRole={tradeWithRole} />}
      <SimilarTransactionsList tradeWithRole={tradeWithRole} />
    </>
  );
}
