/** What a country gives for invited friends at the moment. */
export interface ReferralProgramCampaign {
  id: number;
  /** The coin in which it is paid out. */
  coin_currency: string;
}
