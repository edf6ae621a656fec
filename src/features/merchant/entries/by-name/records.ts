/** Whom somebody is about to pay. */
export interface NamedShop {
  username: string;
  merchant_name: string;
  merchant_logo_url: string | null;
  /** We have checked the business. */
  merchant_verified: boolean;
}
