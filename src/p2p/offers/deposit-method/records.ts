/** A way to put money into the wallet here. */
export interface DepositOption {
  /** "local_bank" for a bank transfer, else the name of another method. */
  payment_method: string;
  /** The receiving bank: as it is shown, and as it is named in the transfer. */
  display_name?: string;
  transacting_name?: string;
  bank_name?: string;
}

/** What the server answers; an absent list is an empty one. */
export interface DepositMethodsAnswer {
  deposit_options?: DepositOption[];
  /** Bank accounts that the user linked, and the banks where one can be linked. */
  stitch_linked_accounts?: unknown[];
  stitch_supported_banks?: unknown[];
}
