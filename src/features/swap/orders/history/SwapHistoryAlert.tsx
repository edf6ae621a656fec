import { useDispatch, useSelector } from 'react-redux';
import { renderAlert, selectSwapCreateError, selectSwapIsProcessing } from '../../quote/create';
import { resetCreateSwapResult } from '../../quote/create/actions';

/** Says that a swap which was placed from here is on its way. */
export function SwapHistoryAlert() {
  const dispatch = useDispatch();
  const isBeingProcessed = useSelector(selectSwapIsProcessing);
  const createError = useSelector(selectSwapCreateError);
  if (!isBeingProcessed) return null;
  return renderAlert({
    isBeingProcessed,
    createError,
    resetCreateSwapResult: () => void dispatch(resetCreateSwapResult()),
  });
}
