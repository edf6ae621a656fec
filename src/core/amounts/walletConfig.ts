import { defineSlice, throttleTimeFast } from '@/core/store';
import { setHideBalance, setHideZeroBalance } from '@/features/wallet/dashboard/wallets/actions';

/** Belongs to the device: who hides balances here does not want the next person to read them either. */
export const walletConfigSlice = defineSlice({
  key: 'walletConfig',
  initial: { hideZeroBalance: false, hideBalance: false },
  on: on => {
    on(setHideZeroBalance, (state, chosen) => ({ ...state, ...chosen }));
    on(setHideBalance, (state, chosen) => ({ ...state, ...chosen }));
  },
  persist: { throttle: throttleTimeFast },
});
