import { defineSlice, throttleTimeFast } from '@/core/store';
import { setHideBalance, setHideZeroBalance } from '@/features/wallet/dashboard/wallets/actions';

interface WalletConfig {
  /** Unknown until somebody chooses. */
  hideZeroBalance?: boolean;
  hideBalance: boolean;
}

/** Belongs to the device: who hides balances here does not want the next person to read them either. */
export const walletConfigSlice = defineSlice({
  key: 'walletConfig',
  initial: { hideBalance: false } as WalletConfig,
  on: on => {
    on(setHideZeroBalance, (state, chosen) => ({ ...state, ...chosen }));
    on(setHideBalance, (state, chosen) => ({ ...state, ...chosen }));
  },
  persist: { throttle: throttleTimeFast },
});
