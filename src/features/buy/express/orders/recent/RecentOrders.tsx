/*
 * Chooses between the promise, the user's orders, a failure message and a placeholder. The login
 * decides first, then the state that useRecentOrders reports.
 */
import { useIsLoggedIn } from '@/core/session';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { BrandPromiseMessage } from './BrandPromiseMessage';
import { RecentOrdersView } from './RecentOrdersView';
import { useRecentOrders } from './useRecentOrders';

/** What the user bought and sold last. Whoever has done neither is told with whom they would. */
export const RecentOrders = () => (useIsLoggedIn() ? <OwnOrders /> : <BrandPromiseMessage />);

/**
 * A component of its own, so that the hook and its requests do not run for visitors.
 */
function OwnOrders() {
  const { ordersToShow, hasNoOrders, hasMoreOrdersToView, loadRecentOrders, ...load } = useRecentOrders();
  const message = load.errorLoadingRecentOrders;
  // An empty list from before survives a failed reload. The failure is then shown instead of the
  // promise.
  if (hasNoOrders && !message) return <BrandPromiseMessage />;
  const isEmpty = ordersToShow.length === 0;
  return (
    <RecentOrdersView recentOrders={ordersToShow} hasMore={hasMoreOrdersToView}>
      {message && <LoadFailed message={message} isPart={!isEmpty} onReload={() => loadRecentOrders()} />}
      {isEmpty && load.loadingRecentOrders && <Skeleton rows={3} rowHeight={92} />}
    </RecentOrdersView>
  );
}
