/** The coin that the user chose last: menus and colours follow it. */
import { getServerEnvFromStore } from '@/core/env';
import { defineSlice } from '@/core/store';
import { setLastSelectedCoin } from './actions';

export const lastSelectedCoinSlice = defineSlice({
  key: 'lastSelectedCoin',
  initial: () => getServerEnvFromStore('coin_currency', 'btc'),
  on: on => {
    on(setLastSelectedCoin, (_, coin) => coin);
  },
});
export const selectLastSelectedCoin = lastSelectedCoinSlice.select;
