import type { TradeWithRole } from '../records';
import { SellerTradeContent } from './SellerTradeContent';
import { TradeSellerAlert } from './TradeSellerAlert';

/** A trade as its seller sees it. */
export const TradeSellerPerspective = ({ tradeWithRole }: { tradeWithRole: TradeWithRole }) => (
  <>
    <SellerTradeContent tradeWithRole={tradeWithRole} />
    {tradeWithRole.trade.status === 'paid' && <TradeSellerAlert />}
  </>
);
