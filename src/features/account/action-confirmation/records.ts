/** What can wait for a confirmation, by the server's names. */
export type ActionableType =
  | 'CoinWithdrawal'
  | 'CoinGift'
  | 'FiatWithdrawal'
  | 'FiatWithdrawalDetail'
  | 'ApiKey'
  | 'AuthorizedApp'
  | 'PeerCertificate'
  | 'Offer';

/** The action that waits. Each kind has fields of its own; these lead to where it belongs. */
export interface Actionable {
  id?: number | string;
  /** Of fiat money, in any case. */
  currency?: string;
  coin_currency?: string;
  /** Whom a certificate is for. */
  username?: string;
  /** With the id it makes the address of an offer. */
  canonical_name?: string;
}

/** A sensitive action that is held back until its user proves who they are once more. */
export interface ActionConfirmation {
  id: number;
  /** Anything but "confirmed" still waits. */
  status: 'confirmed' | (string & {});
  actionable_type: ActionableType;
  actionable: Actionable;
}
