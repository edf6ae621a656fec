import type { P2pBankingClient } from './records';

/** Its owner knows an account by the last four digits: "****2345". */
export const maskedNumber = (number: string) => (number === '' ? '' : number.slice(-4).padStart(8, '*'));

export const linkedAccountName = ({ bank_name, bank_account_number }: P2pBankingClient) =>
  `${bank_name} ${maskedNumber(bank_account_number)}`;
