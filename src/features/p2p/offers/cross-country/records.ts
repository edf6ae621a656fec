/** What somebody sends to be cleared for a country. */
export interface CrossCountryTradeForm {
  /** The country of the market that is open, when absent. */
  country_code?: string;
  document_type: string;
  /** The whole address of the uploaded picture. */
  image_url: string;
  user_note: string;
}

/** The same as the exchange keeps it, with what was decided. */
export interface CrossCountryTradeRequest extends Required<CrossCountryTradeForm> {
  id: number;
  status: 'pending' | 'approved' | 'rejected';
  /** Why it was rejected, in words for the user. */
  reject_reason?: string;
  created_at: string;
}
