import { action } from '@/core/store/action';
import type { SavedAddress, SavedAddressRequest } from '../saved-addresses/records';
import type {
  CoinGiftAnswer,
  CoinGiftRequest,
  CoinWithdrawalRequest,
  LuckyGift,
  NetworkCongestion,
  ReceiverAnswer,
  WithdrawalType,
} from './records';

const type = (name: string) => `vantorix/wallet/CoinWithdrawal/${name}`;
type Failure = { message: string };

/** Sends coins, once: while one is under way, another press does nothing. They wait for their confirmation then. */
export const submitWithdrawal = action<CoinWithdrawalRequest & { resetForm?: () => void }>(type('SUBMIT_WITHDRAWAL'));
export const submitWithdrawalSuccess = action<{ id?: number }>(type('SUBMIT_WITHDRAWAL_SUCCESS'));
export const submitWithdrawalError = action<Failure>(type('SUBMIT_WITHDRAWAL_ERROR'));

/** The same for a gift. */
export const requestCoinGift = action<CoinGiftRequest & { resetForm?(): void }>(type('REQUEST_COIN_GIFT'));
export const requestCoinGiftSuccess = action<{ data: CoinGiftAnswer }>(type('REQUEST_COIN_GIFT_SUCCESS'));
export const requestCoinGiftError = action<Failure>(type('REQUEST_COIN_GIFT_ERROR'));
/** The card of a gift that its sender has yet to see; none once the gift is cancelled, or it would go on waiting. */
export const setCoinGiftNotSeenLuckyGift = action<LuckyGift | null>(type('SET_COIN_GIFT_NOT_SEEN_LUCKY_GIFT'));

/** Where the user comes back to from the confirmation. */
export const setCoinRedirectAfterConfirm = action<{ coin: string }>(type('SET_COIN_REDIRECT_AFTER_CONFIRM'));
export const setWithdrawalTypeAfterConfirm = action<{ type: WithdrawalType }>(
  type('SET_WITHDRAWAL_TYPE_AFTER_CONFIRM'),
);
/** To the page where a withdrawal or gift is confirmed. One that waits for nobody leads nowhere. */
export const goToActionConfirmation = action<{ action_confirmation_id?: number }>(type('GO_TO_ACTION_CONFIRMATION'));

export const checkReceiverExisted = action<{ receiverUsername: string }>(type('CHECK_RECEIVER_EXISTED'));
export const checkReceiverExistedSuccess = action<ReceiverAnswer>(type('CHECK_RECEIVER_EXISTED_SUCCESS'));
export const checkReceiverExistedError = action<Failure>(type('CHECK_RECEIVER_EXISTED_ERROR'));

/** Keeps the address that coins are just being sent to. */
export const submitSavedAddress = action<SavedAddressRequest>(type('SUBMIT_SAVED_ADDRESS'));
export const submitSavedAddressSuccess = action<{ success?: boolean }>(type('SUBMIT_SAVED_ADDRESS_SUCCESS'));
export const submitSavedAddressError = action<Failure>(type('SUBMIT_SAVED_ADDRESS_ERROR'));

export const fetchSavedAddresses = action<{ coin_currency: string }>(type('FETCH_SAVED_ADDRESSES'));
export const fetchSavedAddressesSuccess = action<{ savedAddresses: SavedAddress[] }>(
  type('FETCH_SAVED_ADDRESSES_SUCCESS'),
);
export const fetchSavedAddressesError = action<Failure>(type('FETCH_SAVED_ADDRESSES_ERROR'));

/** Whose an address is, for coins whose network tells it. */
export const loadCoinAccountName = action<{ address: string; coinCurrency: string }>(type('LOAD_COIN_ACCOUNT_NAME'));
export const loadCoinAccountNameSuccess = action<{ address: string; name: string }>(
  type('LOAD_COIN_ACCOUNT_NAME_SUCCESS'),
);
export const loadCoinAccountNameError = action<Failure>(type('LOAD_COIN_ACCOUNT_NAME_ERROR'));

export const fetchEstimatedCoinWithdrawalDurations = action(type('FETCH_ESTIMATED_COIN_WITHDRAWAL_DURATIONS'));
export const fetchEstimatedCoinWithdrawalDurationsSuccess = action<{
  estimatedCoinWithdrawalDurations: Record<string, string>;
}>(type('FETCH_ESTIMATED_COIN_WITHDRAWAL_DURATIONS_SUCCESS'));

export const fetchCongestedNetworks = action(type('FETCH_CONGESTED_NETWORKS'));
/** Also what comes live. */
export const fetchCongestedNetworksSuccess = action<{ networkCongestion: NetworkCongestion }>(
  type('FETCH_CONGESTED_NETWORKS_SUCCESS'),
);
export const subscribeNetworkCongestionChanges = action(type('SUBSCRIBE_NETWORK_CONGESTION_CHANGES'));
export const unsubscribeNetworkCongestionChanges = action(type('UNSUBSCRIBE_NETWORK_CONGESTION_CHANGES'));

/** The exchange knows the user less well than the app believes: their record is loaded anew. */
export const recheckKycPriority = action(type('RECHECK_KYC_PRIORITY'));

/** Calls a withdrawal off that is not sent yet. */
export const cancelCoinWithdrawal = action<{ id: number; isGift?: boolean }>(type('CANCEL_COIN_WITHDRAWAL'));
export const cancelCoinWithdrawalSuccess = action<unknown>(type('CANCEL_COIN_WITHDRAWAL_SUCCESS'));
export const cancelCoinWithdrawalError = action<Failure>(type('CANCEL_COIN_WITHDRAWAL_ERROR'));
