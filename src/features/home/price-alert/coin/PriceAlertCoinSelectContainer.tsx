/*
 * Connects the coin field to the store and the address. A choice goes to both, and a reload asks
 * for the available coins again.
 */
import { useDispatch, useSelector } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { useStateGo } from '@/core/location';
import { findAvailableCoins, setSelectedCoin } from '../actions';
import { priceAlertSlice, selectSelectedCoin } from '../slice';
import { PriceAlertCoinSelect } from './PriceAlertCoinSelect';

export function PriceAlertCoinSelectContainer() {
  const dispatch = useDispatch();
  const stateGo = useStateGo();
  const { availableCoins, availableCoinsError } = useSelector(priceAlertSlice.select);
  // The store is set first, so the field need not wait for the address. If the mode stayed btc, an
  // address with coin=eth would still be read as btc.
  const onSelectCoin = (coin: string) => {
    dispatch(setSelectedCoin(coin));
    // In the area of a coin its own word in the address would win.
    stateGo({ type: 'root.priceAlert', payload: { mode: 'home' }, query: { coin } });
    sendEventLog('view_price_alert');
  };
  return (
    <PriceAlertCoinSelect
      coins={availableCoins}
      error={availableCoinsError}
      selectedCoin={useSelector(selectSelectedCoin)}
      onReload={() => void dispatch(findAvailableCoins())}
      onSelectCoin={onSelectCoin}
    />
  );
}
