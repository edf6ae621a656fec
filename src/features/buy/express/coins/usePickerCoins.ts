/*
 * Loads the coin list and the ask prices for the selected currency, and derives the picker's rows
 * from them. Both land in the coin list slice, from where a memo filters the coins that the swap
 * engine can deliver and adds a volume in money.
 */
import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { multiply, toLowerCase, toUpperCase } from '@/core/amounts';
import { useServerEnv } from '@/core/env';
import { coinListSlice } from '@/features/home/coin-list';
import { fetchBidAskPriceData, fetchCoinListData } from '@/features/home/coin-list/actions';
import { checkAmmSwapAvailableForCoins } from '@/features/swap/quote/engines';

/** The coins that can be had for the country's money, each with what was traded of it within a day. */
export function usePickerCoins() {
  const dispatch = useDispatch();
  const { coins, selectedFiat, bidAskPriceListMap, error } = useSelector(coinListSlice.select);
  const fiat = toLowerCase(useServerEnv('current_currency', ''));
  // Without a currency nothing is asked; the effect runs again once one is selected. The picker
  // also calls this to try again after a failure.
  const load = () => {
    if (!selectedFiat) return;
    dispatch(fetchCoinListData({ fiat_currency: selectedFiat }));
    dispatch(fetchBidAskPriceData({ currency_unit: toUpperCase(selectedFiat) }));
  };
  useEffect(load, [selectedFiat]);

  const prices = bidAskPriceListMap[toUpperCase(selectedFiat)];
  const rows = useMemo(
    () =>
      coins
        ?.filter(({ coin }) => checkAmmSwapAvailableForCoins({ sourceCoin: fiat, destinationCoin: coin }))
        .map(row => ({ ...row, volume: multiply(row.coinVolume ?? '', prices?.[row.coinPair]?.ask ?? '') })),
    [coins, prices, fiat],
  );
  return { rows, error, load };
}
