import type { DepositAddress } from '@/core/accounts/records';
import { defineSlice, type RootState } from '@/core/store';
import { fetchCoinAccountDone, switchFormat } from './actions';

interface DepositAddressState {
  error: string | null;
  subscribed: boolean;
  /** By coin: the network whose address is shown. */
  lastSelectedAddressTypeHash: Record<string, string | undefined>;
  addressWithTypeArr: DepositAddress[];
  /** Whose addresses these are. Coins that are sent to another coin's address are lost. */
  coinOfAddresses?: string;
}

const initial: DepositAddressState = {
  error: null,
  subscribed: false,
  lastSelectedAddressTypeHash: {},
  addressWithTypeArr: [],
};

const withType = (state: DepositAddressState, coin: string, addressType?: string) => ({
  lastSelectedAddressTypeHash: { ...state.lastSelectedAddressTypeHash, [coin]: addressType },
});

export const depositAddress = defineSlice({
  key: 'depositAddress',
  initial,
  on: on => {
    on(fetchCoinAccountDone, (state, { coin_currency: coin, address_with_type_arr: addresses = [] }) => ({
      ...state,
      ...withType(state, coin, state.lastSelectedAddressTypeHash[coin] || addresses[0]?.type),
      addressWithTypeArr: addresses,
      coinOfAddresses: coin,
    }));
    on(switchFormat, (state, { coinCurrency, addressType }) => ({
      ...state,
      ...withType(state, coinCurrency, addressType),
    }));
  },
  resetAtLogout: true,
});

/** What the deposit screen of a coin shows. Until the coin's own account is there, no address at all. */
export function selectDepositAddress(state: RootState, coin: string) {
  const { coinOfAddresses, addressWithTypeArr, lastSelectedAddressTypeHash } = depositAddress.select(state);
  const currentAddressType = lastSelectedAddressTypeHash[coin];
  const isLoaded = coinOfAddresses === coin;
  const entry = isLoaded ? addressWithTypeArr.find(({ type }) => type === currentAddressType) : undefined;
  return { isLoaded, currentAddressType, address: entry?.address, message: entry?.message };
}
