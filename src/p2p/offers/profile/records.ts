/** What the exchange knows of the reader's papers. */
export interface PrivateProfile {
  doc_country?: string;
  real_name?: string;
}
