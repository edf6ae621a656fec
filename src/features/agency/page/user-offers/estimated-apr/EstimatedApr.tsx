/*
 * Connects the yearly estimate to the store: it dispatches loadUserEarning for the current token
 * and shows the panel once the slice holds an earning.
 */
import { useDispatch, useSelector } from 'react-redux';
import { currentFiatToken } from '@/core/amounts';
import { useLoadInFront } from '@/navigation/location/useLoadInFront';
import { Loaded } from '@/ui/shared/states/Loaded';
import { loadUserEarning } from '../actions';
import { EstimatedAprPanel } from './EstimatedAprPanel';
import { estimatedApr } from './slice';

export function EstimatedApr() {
  const dispatch = useDispatch();
  const coinCurrency = currentFiatToken();
  // The loading flag is not read: a null earning without an error already means waiting, and an
  // earlier earning stays visible during a new request.
  const { error, earning } = useSelector(estimatedApr.select);
  const load = () => void dispatch(loadUserEarning({ coinCurrency }));
  useLoadInFront(load, [coinCurrency]);
  return (
    <Loaded data={earning} error={error} onLoad={load} rows={1} rowHeight={200}>
      {known => <EstimatedAprPanel earning={known} />}
    </Loaded>
  );
}
