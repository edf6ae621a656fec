export interface UnblockBalanceRequest {
  /** The selfie with the sheet. */
  image_url: string;
  user_note: string;
}
