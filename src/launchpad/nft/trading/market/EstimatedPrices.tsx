import { useSelector } from 'react-redux';
import { type Amount, formatCoinAmount } from '@/core/amounts';
import { VText } from '@/ui/kit/VText';
import { selectProjectEstimatedPrice, selectProjectPrice } from '../../store/projectSlice';
import { findHighestPrice, findLowestPrice } from '../book/levels';
import { selectOrderBook } from '../book/orderBookSlice';
import { usePricePerNFT } from '../presale/usePricePerNFT';

/** The first of them that is there. */
const present = (...prices: (Amount | null | undefined)[]) => prices.find(price => price);

const Usdt = ({ price }: { price: Amount | null | undefined }) => (
  <VText bold>{formatCoinAmount(price, 'usdt')} USDT</VText>
);

/** For how much one NFT can be sold now. */
export function EstimatedSellPrice() {
  const { buy } = useSelector(selectOrderBook);
  const presalePrice = usePricePerNFT(useSelector(selectProjectPrice));
  return <Usdt price={present(useSelector(selectProjectEstimatedPrice), findHighestPrice(buy), presalePrice)} />;
}

/** For how much one NFT can be bought now. */
export function EstimatedBuyPrice() {
  const { sell } = useSelector(selectOrderBook);
  const presalePrice = usePricePerNFT(useSelector(selectProjectPrice));
  return <Usdt price={present(useSelector(selectProjectEstimatedPrice), findLowestPrice(sell), presalePrice)} />;
}
