/** An app of somebody else that may act for the user. */
export interface AuthorizedApp {
  id: number;
  app_name: string;
}
