import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { selectSwapCreatePriceData } from '../../create';
import { fetchPriceData } from '../../create/actions';
import { useSwapCreateTimeWindow } from '../screen/createScreen';
import { selectSwapFormDestinationCoin, selectSwapFormSourceCoin } from '../state/selectors';

/** In ms: so long the chart says that there are no prices, before it asks again. */
const LOOK_AGAIN = 30_000;

/** Loads the prices of the pair while somebody looks at them. */
export function PriceChartEffect() {
  const dispatch = useDispatch();
  const token0 = useSelector(selectSwapFormSourceCoin);
  const token1 = useSelector(selectSwapFormDestinationCoin);
  const hasNone = useSelector(selectSwapCreatePriceData) === null;
  const { timeWindow } = useSwapCreateTimeWindow();
  const load = () => {
    if (token0 && token1) dispatch(fetchPriceData({ token0, token1, timeWindow }));
  };
  useEffect(load, [token0, token1, timeWindow, dispatch]);
  useIntervalEffect(load, { interval: LOOK_AGAIN, shouldRunEffect: hasNone });
  return null;
}
