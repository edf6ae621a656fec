import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { fetchPriceData } from '../../create/actions';
import { useSwapCreateTimeWindow } from '../screen/createScreen';
import { selectSwapFormDestinationCoin, selectSwapFormSourceCoin } from '../state/selectors';

/** Loads the prices of the pair while somebody looks at them. */
export function PriceChartEffect() {
  const dispatch = useDispatch();
  const token0 = useSelector(selectSwapFormSourceCoin);
  const token1 = useSelector(selectSwapFormDestinationCoin);
  const { timeWindow } = useSwapCreateTimeWindow();
  useEffect(() => {
    if (token0 && token1) dispatch(fetchPriceData({ token0, token1, timeWindow }));
  }, [token0, token1, timeWindow, dispatch]);
  return null;
}
