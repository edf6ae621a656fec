import type { CoinAccount } from '@/core/accounts/records';
import { action } from '@/core/store/action';

const type = (name: string) => `vantorix/dashboard/wallet/${name}`;

/** Loads a coin's account for its addresses. */
export const fetchCoinAccount = action<{ coinCurrency: string }>(type('FETCH_COIN_ACCOUNT'));
export const fetchCoinAccountDone = action<CoinAccount>(type('FETCH_COIN_ACCOUNT_DONE'));
/** Shows the coin's address of another network. */
export const switchFormat = action<AddressChoice>(type('SWITCH_FORMAT'));
export const regenerateDepositAddress = action<AddressChoice>(type('REGENERATE_DEPOSIT_ADDRESS'));
/** For a network on which the user has no address yet. */
export const generateCoinAddressForCurrentDepositAccount = action<AddressChoice>(
  type('GENERATE_COIN_ADDRESS_FOR_CURRENT_DEPOSIT_ACCOUNT'),
);

interface AddressChoice {
  coinCurrency: string;
  /** The network. */
  addressType?: string;
}
