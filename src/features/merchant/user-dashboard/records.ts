/** What one pays oneself, or what one has asked others for. */
export type Category = 'payment' | 'invoice';

export interface ChargeListQuery {
  /** Whose side of the charges is wanted. */
  perpective: 'payer' | 'merchant';
  category: 'charge' | 'invoice';
  status: string;
  page?: number;
}
