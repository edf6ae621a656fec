/** What somebody asks the support team. */
export interface ChatRequestRecord {
  name: string;
  email: string;
  content: string;
}
