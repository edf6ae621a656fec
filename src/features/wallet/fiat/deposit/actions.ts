import type { Amount } from '@/core/amounts';
import { action } from '@/core/store/action';
import type { UserVoucher } from '@/features/rewards/vouchers/records';
import type { DepositNotice, FiatDeposit, FiatDepositForm } from './records';

const type = (name: string) => `vantorix/FiatWallet/Deposit/${name}`;

/** Orders a deposit. Only then does the user learn where the money has to go. */
export const generateFiatDeposit = action<{
  formData: FiatDepositForm;
  /** Given the id of the new deposit. */
  callback?: (id: number) => void;
  /** The server refused; a routine is waited for. */
  errorCallback?: () => unknown;
}>(type('GENERATE_FIAT_DEPOSIT'));
export const generateSuccess = action<{ fiatDeposit: FiatDeposit }>(type('GENERATE_SUCCESS'));
/** The server took the order or refused it. */
export const endGeneratingFiatDeposit = action(type('END_GENERATING_FIAT_DEPOSIT'));

/** Keeps a deposit as the server sent it; one that is absent changes nothing. */
export const storeFiatDeposit = action<{ fiatDeposit?: FiatDeposit | null }>(type('STORE_FIAT_DEPOSIT'));

/** Follows a deposit live, for as long as a screen shows it. */
export const subscribeFiatDepositChannel = action<{ id: number; currency?: string }>(
  type('SUBSCRIBE_FIAT_DEPOSIT_CHANNEL'),
);
/** Stops following all deposits: a screen that is still in front subscribes again. */
export const unsubscribeFiatDepositChannel = action(type('UNSUBSCRIBE_FIAT_DEPOSIT_CHANNEL'));

/** Without a deposit nothing is followed any longer. */
export const updateFiatDepositStatus = action<{ currentFiatDeposit?: FiatDeposit | null; loading?: boolean }>(
  type('UPDATE_FIAT_DEPOSIT_STATUS'),
);

/** Looks for a deposit that the user has under way. Its page opens in place of a second order. */
export const fetchCurrentFiatDeposit = action<{
  currency: string;
  /** Told that nothing is known to stand in the way of another order. */
  callback?: () => void;
  /** The way back from the deposit leads to this page. */
  staysBehind?: boolean;
}>(type('FETCH_CURRENT_FIAT_DEPOSIT'));
export const fetchCurrentFiatDepositSuccess = action<{ currentFiatDeposit: FiatDeposit | null }>(
  type('FETCH_CURRENT_FIAT_DEPOSIT_SUCCESS'),
);
export const fetchCurrentFiatDepositError = action(type('FETCH_CURRENT_FIAT_DEPOSIT_ERROR'));

interface Command {
  currentFiatDeposit: FiatDeposit;
  /** As the deposit has it. */
  currency: string;
}
/** The user says that they paid. */
export const confirmMoneySent = action<Command & { /** Told once that is done, or has failed. */ callback?(): void }>(
  type('CONFIRM_MONEY_SENT'),
);
export const cancelFiatDeposit = action<Command & { successMessage: string; reason?: string }>(
  type('CANCEL_FIAT_DEPOSIT'),
);
export const cancelFiatDepositSuccess = action(type('CANCEL_FIAT_DEPOSIT_SUCCESS'));

/** Asks whether an amount can be taken, and else for one that can. */
export const suggestFiatDepositAmount = action<{
  fiatAmount: Amount;
  currency: string;
  /** Told once the server has answered, and whether it takes this very amount. */
  callback?: (isTaken: boolean) => void;
}>(type('SUGGEST_FIAT_DEPOSIT_AMOUNT'));
/** The amount cannot be taken; this one can. */
export const requestP2pFiatFailed = action<{ fiatAmount: Amount }>(type('REQUEST_P2P_FIAT_FAILED'));

/** Something that the user has to know about their deposit. */
export const showMessageData = action<{ messageData: DepositNotice }>(type('SHOW_MESSAGE_DATA'));

export const fetchUserVoucher = action<{ userVoucherId: number | string }>(type('FETCH_USER_VOUCHER'));
export const fetchUserVoucherSuccess = action<UserVoucher>(type('FETCH_USER_VOUCHER_SUCCESS'));
export const fetchUserVoucherError = action<{ error: string }>(type('FETCH_USER_VOUCHER_ERROR'));
