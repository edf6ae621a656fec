import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIntervalEffect } from '@/core/hooks';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { fetchBidAskPriceData, fetchCoinListData, selectFiat } from './actions';
import { openingCurrency } from './currencies';
import { coinListSlice } from './slice';

const EVERY_MINUTE = 60_000;
/** Coins without a price don't wait so long. */
const SOON = 5000;

/** Loads coins and prices in the chosen currency, and again and again while the list is in front. */
export function useFreshPrices() {
  const dispatch = useDispatch();
  const { selectedFiat: currency, coins, error, arePricesLate } = useSelector(coinListSlice.select);
  const hasGaps = coins !== undefined && (error !== null || arePricesLate);
  const isInFront = useContext(FocusedContext);
  const reload = () => {
    if (!currency) return;
    dispatch(fetchCoinListData({ fiat_currency: currency }));
    dispatch(fetchBidAskPriceData({ currency_unit: currency.toUpperCase() }));
  };
  useEffect(() => {
    // Also for whoever comes back: a picker of coins may have shown another currency meanwhile.
    if (isInFront) openingCurrency().then(opening => dispatch(selectFiat(opening)));
  }, [dispatch, isInFront]);
  useEffect(() => {
    if (isInFront) reload();
  }, [currency, isInFront]);
  useIntervalEffect(reload, { interval: hasGaps ? SOON : EVERY_MINUTE, shouldRunEffect: isInFront });
  return { currency, reload };
}
