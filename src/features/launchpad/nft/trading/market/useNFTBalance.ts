import { useSelector } from 'react-redux';
import { useAvailableCoinBalance } from '@/core/accounts';
import { formatUniAmount } from '@/core/amounts';
import { selectProjectNftName } from '../../store/projectSlice';

/** How many NFTs of the open project the user has, as it is read: "1,250"; nothing while that isn't known. What is compared is the plain balance. */
export function useNFTBalance() {
  const nftName = useSelector(selectProjectNftName);
  const owned = useAvailableCoinBalance(nftName);
  return owned === undefined ? undefined : formatUniAmount(owned, nftName);
}
