import { useSelector } from 'react-redux';
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import { selectProjectEstimatedPrice, selectProjectPrice } from '../../store/projectSlice';
import { findHighestPrice, findLowestPrice } from '../book/levels';
import { selectIsOrderBookLoaded, selectOrderBook } from '../book/orderBookSlice';
import { usePricePerNFT } from '../presale/usePricePerNFT';
import type { NftOrderBook, NftOrderType } from '../records';

/** What one NFT costs. As long as nobody knows who buys and who sells, only the project's own estimate counts. */
function useEstimatedPrice(bestOffer: (book: NftOrderBook) => Amount | undefined) {
  const estimated = useSelector(selectProjectEstimatedPrice);
  const presalePrice = usePricePerNFT(useSelector(selectProjectPrice));
  const book = useSelector(selectOrderBook);
  const isLoaded = useSelector(selectIsOrderBookLoaded);
  return [estimated, ...(isLoaded ? [bestOffer(book), presalePrice] : [])].find(price => price);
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
