/** An address that the user sends coins to again and again. */
export interface SavedAddress {
  id: number;
  /** The user's name for it. */
  address_name: string;
  coin_address: string;
  /** Empty where the coin needs none. */
  destination_tag: string;
  /** Lower case; empty for an address that takes every coin of its network. */
  coin_currency: string;
  coin_layer?: string | null;
  withdrawal_type?: string;
}

/** What saves one. A form that sends coins hands its other values along; nobody reads them. */
export interface SavedAddressRequest extends Omit<SavedAddress, 'id' | 'destination_tag'> {
  destination_tag?: string;
  authy_code: string;
}

/** How the servers refuse an address that the user has saved already. */
export const ADDRESS_IN_USE = 'saved_address_in_use';
