/** What somebody who would like to work with the operator writes. */
export interface ContactMessage {
  name: string;
  email: string;
  company: string;
  message: string;
}
