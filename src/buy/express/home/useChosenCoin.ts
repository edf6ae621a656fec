import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isCoinCurrency, toLowerCase } from '@/core/amounts';
import { useLocationStateParams } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { updateSelectedCoin } from '../actions';
import { DEFAULT_SELECTED_COIN } from '../routine';
import { selectVantorixExpressSelectedCoin } from '../slice';

/** On the website the address names the coin; on phones it does so once, when the screen opens. */
export function useChosenCoin() {
  const dispatch = useDispatch();
  const { currency } = useLocationStateParams() as { currency?: string };
  const selected = useSelector(selectVantorixExpressSelectedCoin);
  const named = toLowerCase(currency);
  useEffect(() => {
    // The usual coin is chosen, too: whoever comes back to it by name finds their amount.
    if (isNativeApp) dispatch(updateSelectedCoin([named, selected].find(isCoinCurrency) ?? DEFAULT_SELECTED_COIN));
  }, [dispatch, named]);
  const found = (isNativeApp ? [selected, named] : [named, selected]).find(isCoinCurrency);
  return found ?? DEFAULT_SELECTED_COIN;
}
