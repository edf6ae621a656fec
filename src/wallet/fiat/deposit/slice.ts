import { defineSlice, type RootState } from '@/core/store';
import { endGeneratingFiatDeposit, generateFiatDeposit, generateSuccess, storeFiatDeposit } from './actions';
import type { FiatDeposit } from './records';

interface FiatWalletDeposit {
  deposits: Record<number, FiatDeposit>;
  /** The one that the user ordered last. */
  currentFiatDepositId?: number;
  /** An order is on its way to the server. */
  generating: boolean;
}

const initial: FiatWalletDeposit = { deposits: {}, generating: false };

export const fiatWalletDepositSlice = defineSlice({
  key: 'fiatWalletDeposit',
  initial,
  on: on => {
    on(generateFiatDeposit, state => ({ ...state, generating: true }));
    on(generateSuccess, (state, { fiatDeposit }) => ({ ...state, currentFiatDepositId: fiatDeposit.id }));
    on(endGeneratingFiatDeposit, state => ({ ...state, generating: false }));
    on(storeFiatDeposit, (state, { fiatDeposit }) =>
      fiatDeposit ? { ...state, deposits: { ...state.deposits, [fiatDeposit.id]: fiatDeposit } } : state,
    );
  },
  resetAtLogout: true,
});

export const selectIsGeneratingFiatDeposit = (state: RootState) => fiatWalletDepositSlice.select(state).generating;

const over = ['processed', 'cancelled', 'illegal', 'refunded'];

/** The deposit that the user still has to pay or to wait for. */
export function selectFiatDepositIdUnderWay(state: RootState) {
  const { deposits, currentFiatDepositId: id } = fiatWalletDepositSlice.select(state);
  return id === undefined || over.includes(deposits[id]?.status ?? '') ? undefined : id;
}
