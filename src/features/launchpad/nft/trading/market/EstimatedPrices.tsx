import { useSelector } from 'react-redux';
import { formatCoinAmount } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import { selectProjectEstimatedPrice } from '../../store/projectSlice';
import { findHighestPrice, findLowestPrice } from '../book/levels';
import { selectIsOrderBookLoaded, selectOrderBook } from '../book/orderBookSlice';
import type { NftOrderType } from '../records';

/** What the best of the others pays somebody who sells, or asks of somebody who buys. */
export const useBestPrice = (type: NftOrderType) => {
  const { buy, sell } = useSelector(selectOrderBook);
  return type === 'sell' ? findHighestPrice(buy) : findLowestPrice(sell);
};

/** What one NFT costs; nothing when nobody buys or sells. Until that is known, the project's own estimate counts. */
function EstimatedPrice({ type }: { type: NftOrderType }) {
  const estimated = useSelector(selectProjectEstimatedPrice);
  const best = useBestPrice(type);
  const price = useSelector(selectIsOrderBookLoaded) ? best : estimated;
  return <VText bold>{formatCoinAmount(price, 'usdt', { showDash: true })} USDT</VText>;
}

/** For how much one NFT can be sold now. */
export const EstimatedSellPrice = () => <EstimatedPrice type="sell" />;

/** For how much one NFT can be bought now. */
export const EstimatedBuyPrice = () => <EstimatedPrice type="buy" />;
