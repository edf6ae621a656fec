/** Whose bank account it is, as far as the bank has answered: only "fetched" brings the name. */
export interface BankAccountHolder {
  status: 'fetched' | 'error' | (string & {});
  bank_account_name?: string;
}
