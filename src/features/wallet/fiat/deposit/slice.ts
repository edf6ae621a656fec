import type { Amount } from '@/core/amounts';
import { defineSlice, type RootState } from '@/core/store';
import {
  cancelFiatDepositSuccess,
  endGeneratingFiatDeposit,
  fetchCurrentFiatDeposit,
  fetchCurrentFiatDepositSuccess,
  generateFiatDeposit,
  generateSuccess,
  requestP2pFiatFailed,
  showMessageData,
  storeFiatDeposit,
  suggestFiatDepositAmount,
} from './actions';
import type { DepositNotice, FiatDeposit } from './records';

interface FiatWalletDeposit {
  deposits: Record<number, FiatDeposit>;
  /** The one that the user ordered last. */
  currentFiatDepositId?: number;
  /** An order is on its way to the server. */
  generating: boolean;
  /** What the user has to know about their deposit: the latest only. */
  messageData?: DepositNotice;
  /** What the server can take in place of the amount that was entered last. */
  suggestedAmount?: Amount;
}

const initial: FiatWalletDeposit = { deposits: {}, generating: false };

export const fiatWalletDepositSlice = defineSlice({
  key: 'fiatWalletDeposit',
  initial,
  on: on => {
    // What was said of an earlier amount or order does not hold for the next one.
    const askAnew = (state: FiatWalletDeposit) => ({ ...state, suggestedAmount: undefined, messageData: undefined });
    on(suggestFiatDepositAmount, askAnew);
    on(fetchCurrentFiatDeposit, askAnew);
    on(requestP2pFiatFailed, (state, { fiatAmount }) => ({ ...state, suggestedAmount: fiatAmount }));

    on(generateFiatDeposit, state => ({ ...state, generating: true, messageData: undefined }));
    on(generateSuccess, (state, { fiatDeposit }) => ({ ...state, currentFiatDepositId: fiatDeposit.id }));
    on(endGeneratingFiatDeposit, state => ({ ...state, generating: false }));
    on(fetchCurrentFiatDepositSuccess, (state, { currentFiatDeposit }) => ({
      ...state,
      currentFiatDepositId: currentFiatDeposit?.id,
    }));
    on(cancelFiatDepositSuccess, state => ({ ...state, currentFiatDepositId: undefined }));

    on(storeFiatDeposit, (state, { fiatDeposit }) =>
      fiatDeposit ? { ...state, deposits: { ...state.deposits, [fiatDeposit.id]: fiatDeposit } } : state,
    );
    on(showMessageData, (state, { messageData }) => ({ ...state, messageData }));
  },
  resetAtLogout: true,
});

export const selectIsGeneratingFiatDeposit = (state: RootState) => fiatWalletDepositSlice.select(state).generating;
export const selectDepositNotice = (state: RootState) => fiatWalletDepositSlice.select(state).messageData;

/** A deposit by its id, as its page's address names it. */
export const selectFiatDeposit =
  (id: number | string | undefined) =>
  (state: RootState): FiatDeposit | undefined =>
    fiatWalletDepositSlice.select(state).deposits[Number(id)];

/** The deposit that the user ordered last; null when there is none. */
export function currentFiatDepositSelector(state: RootState) {
  const { deposits, currentFiatDepositId: id } = fiatWalletDepositSlice.select(state);
  return id === undefined ? null : deposits[id];
}

const over = ['processed', 'cancelled', 'illegal', 'refunded'];

/** The deposit that the user still has to pay or to wait for. */
export function selectFiatDepositIdUnderWay(state: RootState) {
  const isOver = over.includes(currentFiatDepositSelector(state)?.status ?? '');
  return isOver ? undefined : fiatWalletDepositSlice.select(state).currentFiatDepositId;
}
