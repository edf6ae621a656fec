import { isBuilt } from '../../router/pages';
import { ActiveTradesCounter, NotificationDropdown } from '../notifications';

/** What waits for whoever is signed in. */
export const OwnControls = () => (
  <>
    {isBuilt('root.dashboard.escrow.trades') && <ActiveTradesCounter />}
    {isBuilt('root.notifications') && <NotificationDropdown />}
  </>
);
