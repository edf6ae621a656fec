/** A way to put money into the wallet here. */
export interface DepositOption {
  /** "local_bank" for a bank transfer, else the name of another method. */
  payment_method: string;
  /** The receiving bank: as it is shown, and as it is named in the transfer. */
  display_name?: string;
  transacting_name?: string;
  bank_name?: string;
}

/** A bank account that the user linked: the money is fetched from there. */
export interface StitchLinkedAccount extends DepositOption {
  id: number;
  /** The last digits. */
  account_number: string;
}

/** A bank whose accounts can be linked. */
export interface StitchBank {
  name: string;
}

/** What the server answers; an absent list is an empty one. */
export interface DepositMethodsAnswer {
  deposit_options?: DepositOption[];
  stitch_linked_accounts?: StitchLinkedAccount[];
  stitch_supported_banks?: StitchBank[];
}

export interface AvailableMethods {
  depositOptions: DepositOption[];
  stitchLinkedAccounts: StitchLinkedAccount[];
  stitchSupportedBanks: StitchBank[];
}

/** Who asks for a way to deposit. Only from the wallet can somebody pay out the withdrawal of another user instead. */
export type DepositSource = 'OfferDetail' | 'AmmSwap' | 'Wallet' | (string & {});
