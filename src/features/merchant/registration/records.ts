/** What somebody says about their business when they want to take payments. */
export interface RegistrationForm {
  website_url: string;
  /** In international form. */
  phone_number: string;
  country_code: string;
  /** Where the business certificate was uploaded. */
  document_url: string;
  user_note: string;
}

export interface MerchantRegistrationRequest extends RegistrationForm {
  id: number;
  status: 'pending' | 'approved' | 'rejected';
  reject_reason?: string | null;
  created_at_timestamp: number;
}
