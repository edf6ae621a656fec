import { useSelector } from 'react-redux';
import { selectUserP2PV2Enabled } from '@/core/session';
import type { TradeWithRole } from '../records';
import { SellerTradeContent } from './SellerTradeContent';
import { SimilarTransactionsList } from './SimilarTransactionsList';
import { TradeSellerAlert } from './TradeSellerAlert';

/** A trade as its seller sees it. */
export function TradeSellerPerspective({ tradeWithRole }: { tradeWithRole: TradeWithRole }) {
  const { trade, similar_vtxes = [] } = tradeWithRole;
  const isPaid = trade.status === 'paid';
  // The newer screens say each thing once: what to deposit, and when the coin goes, stands in their first words.
  const isNewer = useSelector(selectUserP2PV2Enabled);
  return (
    <>
      <SellerTradeContent tradeWithRole={tradeWithRole} />
      {(isPaid || !isNewer) && <TradeSellerAlert tradeWithRole={tradeWithRole} />}
      {isPaid && similar_vtxes.length > 0 && (
        <SimilarTransactionsList similarVtxes={similar_vtxes} currency={trade.fiat_currency} />
      )}
    </>
  );
}
