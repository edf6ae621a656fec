import { useSelector } from 'react-redux';
import { STATUS } from '../constants';
import { Marketplace } from '../trading/market/Marketplace';
import { useIsMarketplace } from '../trading/market/useIsMarketplace';
import { BidForm } from '../trading/presale/BidForm';
import { selectUserCanBuyBeforeReleaseDate } from '../trading/presale/selectUserCanBuyBeforeReleaseDate';
import { ComingSoon } from './sections/ComingSoon';
import { useOpenProject } from './useOpenProject';

/** What can be bought or sold now: nothing yet, NFTs of the project itself, or those of other people. */
export function Sale() {
  const { status } = useOpenProject();
  const canBuyEarly = useSelector(selectUserCanBuyBeforeReleaseDate);
  const isMarketplace = useIsMarketplace(status);
  const isComing = status === STATUS.COMING_SOON && !canBuyEarly;
  return (
    <>
      {isMarketplace && <Marketplace />}
      {isComing && <ComingSoon />}
      <BidForm isOnSale={!isMarketplace && !isComing} />
    </>
  );
}
