/*
 * Loads the user's alerts, keeps them live while the page is used and chooses what to show: list,
 * failure, undo line or skeleton.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLiveList } from '@/navigation/location/useLiveList';
import { LoadFailed } from '@/ui/shared/states/LoadFailed';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { loadPriceAlerts, subscribePriceAlerts, unsubscribePriceAlerts } from '../actions';
import { priceAlertSlice } from '../slice';
import { useCalculateFiatRate } from '../useCalculateFiatRate';
import { DeletedAlert } from './DeletedAlert';
import { PriceAlertList } from './PriceAlertList';

/** The user's alerts. One that fires switches itself off here too. */
export function PriceAlertListContainer() {
  const dispatch = useDispatch();
  // Undefined alerts mean not loaded yet; an empty array means there are none.
  const { alerts, alertsError, deleted } = useSelector(priceAlertSlice.select);
  const load = () => void dispatch(loadPriceAlerts());
  // Asks for the USDT rate, which the rows need for their second amount.
  useCalculateFiatRate({ isForUSDTRate: true });
  useLiveList({ subscribe: subscribePriceAlerts, unsubscribe: unsubscribePriceAlerts, reload: load });
  useEffect(load, []);
  // A failed reload keeps the old alerts in view and shows its error as a part above them. The
  // skeleton appears only while there is neither a list nor an error.
  return (
    <>
      {alertsError !== '' && <LoadFailed message={alertsError} onReload={load} isPart={alerts !== undefined} />}
      {alerts && <PriceAlertList alerts={alerts} />}
      {deleted && <DeletedAlert alert={deleted} />}
      {!alerts && !alertsError && <Skeleton rows={2} rowHeight={64} />}
    </>
  );
}
