import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import type { RouteMatch } from '@/core/location/records';
import { getState } from '@/core/store';
import { initSwapFormStatus } from '../state/actions';
import { calculateSwapStatusFromParams, isSwapUrlParamsEmpty } from '../state/pageParams';
import { selectSwapFormState } from '../state/selectors';

/** Whether an address says nothing new: the form writes its pair there itself. */
function saysWhatStands(match: RouteMatch) {
  if (isSwapUrlParamsEmpty(match)) return true;
  if (match.params.sourceAmount || match.params.limitPrice) return false;
  const { sourceCoin, destinationCoin, orderType } = calculateSwapStatusFromParams(match);
  const form = selectSwapFormState(getState());
  return sourceCoin === form.sourceCoin && destinationCoin === form.destinationCoin && orderType === form.orderType;
}

/** Fills the form with what the page's address says, and again when a link leads to another pair. */
export function useAddress(match: RouteMatch) {
  const dispatch = useDispatch();
  const isOpened = useRef(false);
  useEffect(() => {
    if (isOpened.current && saysWhatStands(match)) return;
    isOpened.current = true;
    dispatch(initSwapFormStatus(match));
  }, [JSON.stringify(match.params)]);
}
