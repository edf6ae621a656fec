/** What the exchange knows of the reader's papers. */
export interface PrivateProfile {
  doc_country?: string;
  real_name?: string;
  /** Only its ends can be read. */
  phone_number?: string;
}
