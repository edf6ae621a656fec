/*
 * Keeps what the sending forms share: the progress of a submission, what the servers said about
 * networks, receivers and addresses, and what is needed after a confirmation. Requests mark their
 * part as loading or clear it, and the matching success or error action settles it. Actions of the
 * confirmation feature are heard too, because they decide what becomes of a lucky gift not seen
 * yet. Logging out resets everything.
 */
import { defineSlice } from '@/core/store';
import { actionIsOver, getActionSuccess, submitActionSuccess } from '@/features/account/action-confirmation/actions';
import type { SavedAddress } from '../saved-addresses/records';
import {
  checkReceiverExisted,
  checkReceiverExistedError,
  checkReceiverExistedSuccess,
  fetchCongestedNetworksSuccess,
  fetchEstimatedCoinWithdrawalDurationsSuccess,
  fetchSavedAddresses,
  fetchSavedAddressesError,
  fetchSavedAddressesSuccess,
  loadCoinAccountName,
  loadCoinAccountNameError,
  loadCoinAccountNameSuccess,
  requestCoinGift,
  requestCoinGiftError,
  requestCoinGiftSuccess,
  setCoinGiftNotSeenLuckyGift,
  setCoinRedirectAfterConfirm,
  setWithdrawalTypeAfterConfirm,
  submitWithdrawal,
  submitWithdrawalError,
  submitWithdrawalSuccess,
} from './actions';
import type { LuckyGift, NetworkCongestion, ReceiverAnswer, WithdrawalType } from './records';

/**
 * Replaced as a whole at each step, so a name and an error never stand here together.
 */
interface CoinAccountName {
  loading: boolean;
  /** Whose the name is. */
  address?: string;
  name?: string;
  error?: string;
}

interface WithdrawalCreateState {
  /** A withdrawal or gift is on its way to the exchange. */
  loading: boolean;
  /** Why the last one failed. */
  error: string | null;
  /** Holds the user's derivatives account. Nobody does at present. */
  derivativePartner: string | null;
  /** Under "btc" or "usdt-tron". */
  estimatedCoinWithdrawalDurations: Record<string, string>;
  networkCongestion: NetworkCongestion;
  savedAddresses: SavedAddress[];
  /** Until they have come nobody knows whether there are any. */
  savedAddressesLoading: boolean;
  /** Why they did not come the last time. */
  savedAddressesError?: string;
  coinAccountName: CoinAccountName;
  /**
   * Null until an answer is in. An answer whose username is null means that nobody has the name,
   * while an object with "error" means that the lookup itself failed.
   */
  receiverCheck: ReceiverAnswer | { error: string } | null;
  coinRedirectAfterConfirm: string | null;
  withdrawalTypeAfterConfirm: WithdrawalType | null;
  /**
   * Kept across the confirmation, whose actions below update its status or remove it.
   */
  notSeenLuckyGift: LuckyGift | null;
}

export const withdrawalCreate = defineSlice({
  key: 'withdrawalCreate',
  initial: {
    loading: false,
    error: null,
    derivativePartner: null,
    estimatedCoinWithdrawalDurations: {},
    networkCongestion: {},
    savedAddresses: [],
    savedAddressesLoading: false,
    coinAccountName: { loading: false },
    receiverCheck: null,
    coinRedirectAfterConfirm: null,
    withdrawalTypeAfterConfirm: null,
    notSeenLuckyGift: null,
  } as WithdrawalCreateState,
  on: on => {
    // The old error goes as soon as a new attempt starts, which is why the success handlers
    // needn't clear it.
    on(submitWithdrawal, state => ({ ...state, loading: true, error: null }));
    on(requestCoinGift, state => ({ ...state, loading: true, error: null }));
    on(submitWithdrawalSuccess, state => ({ ...state, loading: false }));
    on(requestCoinGiftSuccess, state => ({ ...state, loading: false }));
    on([submitWithdrawalError, requestCoinGiftError], (state, { message }) => ({
      ...state,
      loading: false,
      error: message,
    }));
    on(setCoinGiftNotSeenLuckyGift, (state, notSeenLuckyGift) => ({ ...state, notSeenLuckyGift }));
    // On a trusted device it is confirmed before anybody is asked.
    on([getActionSuccess, submitActionSuccess], (state, { actionable_type, status }) => {
      // Confirmations of other things pass through here as well, so the type is compared first.
      // With a gift at "pending", an action for a "CoinGift" copies its own status onto the gift;
      // one for anything else returns the same state object and changes nothing.
      const gift = state.notSeenLuckyGift;
      return gift && actionable_type === 'CoinGift' ? { ...state, notSeenLuckyGift: { ...gift, status } } : state;
    });
    // Nobody is told to confirm what no code confirms any more.
    on(actionIsOver, state =>
      state.notSeenLuckyGift?.status === 'pending' ? { ...state, notSeenLuckyGift: null } : state,
    );
    on(setCoinRedirectAfterConfirm, (state, { coin }) => ({ ...state, coinRedirectAfterConfirm: coin }));
    on(setWithdrawalTypeAfterConfirm, (state, { type }) => ({ ...state, withdrawalTypeAfterConfirm: type }));

    // What was found before is about another name, coin or address.
    on(checkReceiverExisted, state => ({ ...state, receiverCheck: null }));
    on(checkReceiverExistedSuccess, (state, receiverCheck) => ({ ...state, receiverCheck }));
    on(checkReceiverExistedError, (state, { message }) => ({ ...state, receiverCheck: { error: message } }));
    // Addresses of other coins are dropped at once, before the answer: asking for "btc" removes
    // one saved for "eth", while one for "btc" stays visible during the reload. An earlier error
    // also stays until a load succeeds.
    on(fetchSavedAddresses, (state, { coin_currency: coin }) => ({
      ...state,
      savedAddresses: state.savedAddresses.filter(saved => ['', coin].includes(saved.coin_currency)),
      savedAddressesLoading: true,
    }));
    on(fetchSavedAddressesSuccess, (state, { savedAddresses }) => ({
      ...state,
      savedAddresses,
      savedAddressesLoading: false,
      savedAddressesError: undefined,
    }));
    on(fetchSavedAddressesError, (state, { message }) => ({
      ...state,
      savedAddressesLoading: false,
      savedAddressesError: message,
    }));
    on(loadCoinAccountName, state => ({ ...state, coinAccountName: { loading: true } }));
    // The address comes along with the name, so a reader can tell whether the name belongs to the
    // address now in the form.
    on(loadCoinAccountNameSuccess, (state, found) => ({ ...state, coinAccountName: { loading: false, ...found } }));
    on(loadCoinAccountNameError, (state, { message }) => ({
      ...state,
      coinAccountName: { loading: false, error: message },
    }));

    // The payload is spread over the state, so its key has to be the field's exact name. The whole
    // record is replaced, not merged. The same holds for the congestion below.
    on(fetchEstimatedCoinWithdrawalDurationsSuccess, (state, durations) => ({ ...state, ...durations }));
    on(fetchCongestedNetworksSuccess, (state, congestion) => ({ ...state, ...congestion }));
  },
  resetAtLogout: true,
});
