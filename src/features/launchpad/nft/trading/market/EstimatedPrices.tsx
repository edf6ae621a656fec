import { useSelector } from 'react-redux';
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import { selectProjectEstimatedPrice } from '../../store/projectSlice';
import { findHighestPrice, findLowestPrice } from '../book/levels';
import { selectIsOrderBookLoaded, selectOrderBook } from '../book/orderBookSlice';
import type { NftOrderBook, NftOrderType } from '../records';

/** What one NFT costs; nothing when nobody buys or sells. Until that is known, the project's own estimate counts. */
function useEstimatedPrice(bestOffer: (book: NftOrderBook) => Amount | undefined) {
  const estimated = useSelector(selectProjectEstimatedPrice);
  const book = useSelector(selectOrderBook);
  return useSelector(selectIsOrderBookLoaded) ? bestOffer(book) : estimated;
}

/** What the best of the others pays somebody who sells, or asks of somebody who buys. */
export const useBestPrice = (type: NftOrderType) => {
  const { buy, sell } = useSelector(selectOrderBook);
  return type === 'sell' ? findHighestPrice(buy) : findLowestPrice(sell);
};

const Usdt = ({ price }: { price: Amount | null | undefined }) => (
  <VText bold>{formatCoinAmount(price, 'usdt', { showDash: true })} USDT</VText>
);

/** For how much one NFT can be sold now. */
export const EstimatedSellPrice = () => <Usdt price={useEstimatedPrice(({ buy }) => findHighestPrice(buy))} />;

/** For how much one NFT can be bought now. */
export const EstimatedBuyPrice = () => <Usdt price={useEstimatedPrice(({ sell }) => findLowestPrice(sell))} />;
