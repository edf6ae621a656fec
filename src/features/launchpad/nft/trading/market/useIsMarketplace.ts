import { useSelector } from 'react-redux';
import { selectTestingFeatures } from '@/core/session';
import { isArtuvoMarketplaceEnabled, STATUS } from '../../constants';
import type { ProjectStatus } from '../../records';

/** Whether people trade a project's NFTs with each other: once it sells none itself, and where the market is open. */
export function useIsMarketplace(status: ProjectStatus | undefined, condition: unknown = true) {
  const isOpen = useSelector(selectTestingFeatures)?.artuvo_marketplace || isArtuvoMarketplaceEnabled();
  return Boolean((status === STATUS.CLOSED || status === STATUS.SOLD_OUT) && isOpen && condition);
}
