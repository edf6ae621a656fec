import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import {
  subscribeAccumulatedPriceLadderChanges,
  unsubscribeAccumulatedPriceLadderChanges,
} from '@/core/market/actions';
import { useMissedMessages } from '@/core/socket';
import type { RootState } from '@/core/store';
import { useInFront } from '@/features/swap/live-market';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { fetchInvestment, loadInvestment, subscribeInvestmentChanges, unsubscribeInvestmentChanges } from '../actions';
import { selectIsEnding } from '../slice';
import { useRevaluation } from '../useRevaluation';
import { investmentDetails } from './slice';

const RISK_ASKED_EVERY = 5000;

/** The investment that the page's address names, live, valued as the price moves. */
export function useInvestment(ref: string) {
  const dispatch = useDispatch();
  const { investment, ref: asked, error } = useSelector(investmentDetails.select);
  const isEnding = useSelector((state: RootState) => selectIsEnding(state, ref));
  // The store may still hold the one that was open before.
  const shown = asked === ref && investment?.ref === ref ? investment : undefined;
  const load = () => void dispatch(loadInvestment({ ref }));

  useInFront(
    [subscribeInvestmentChanges, subscribeAccumulatedPriceLadderChanges],
    [unsubscribeInvestmentChanges, unsubscribeAccumulatedPriceLadderChanges],
  );
  const isInFront = useContext(FocusedContext);
  useEffect(() => {
    if (isInFront) load();
  }, [ref, isInFront]);
  useMissedMessages(load);
  useRevaluation(shown, isEnding);
  // How near the sale of a lent one is, the servers say only when they are asked.
  useIntervalEffect(() => void dispatch(fetchInvestment({ ref })), {
    interval: RISK_ASKED_EVERY,
    shouldRunEffect: isInFront && !isEnding && shown?.status === 'started' && shown.margin_leverage > 1,
  });
  return { investment: shown, error: asked === ref ? error : null, load };
}
