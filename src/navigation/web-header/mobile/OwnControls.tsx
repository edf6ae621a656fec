import { useSelector } from 'react-redux';
import { selectIsUserLoading } from '@/core/session';
import { Spin } from '@/ui/kit/Spin';
import { isBuilt } from '../../router/pages';
import { ActiveTradesCounter, NotificationDropdown } from '../notifications';

/** What waits for whoever is signed in. */
export const OwnControls = () => (
  <>
    {useSelector(selectIsUserLoading) && <Spin color="white" />}
    {isBuilt('root.dashboard.escrow.trades') && <ActiveTradesCounter />}
    {isBuilt('root.notifications') && <NotificationDropdown />}
  </>
);
