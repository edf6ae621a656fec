/** The way to the page on which a bank asks its customer. */
export interface LinkingAnswer {
  par_url: string;
}

/** What the bank sends its customer back with. Without a code they said no, or gave up. */
export interface BankReturn {
  code?: string;
  state?: string;
}
