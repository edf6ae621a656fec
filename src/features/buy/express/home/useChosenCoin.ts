import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { isCoinCurrency, toLowerCase } from '@/core/amounts';
import { useUpdate } from '@/core/hooks';
import { useLocationStateParams } from '@/navigation';
import { isNativeApp } from '@/platform/target';
import { enterAmount, updateSelectedCoin } from '../actions';
import { DEFAULT_SELECTED_COIN } from '../routine';
import { selectVantorixExpressOfferType, selectVantorixExpressSelectedCoin } from '../slice';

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
  // The browser's way back to another coin: the amount was one of the coin before.
  const isSelling = useSelector(selectVantorixExpressOfferType) === 'sell';
  useUpdate(() => {
    if (!isNativeApp && isSelling) dispatch(enterAmount(''));
  }, [named]);
  const found = (isNativeApp ? [selected, named] : [named, selected]).find(isCoinCurrency);
  return found ?? DEFAULT_SELECTED_COIN;
}
