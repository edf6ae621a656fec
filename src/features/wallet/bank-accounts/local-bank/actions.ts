import { action } from '@/core/store/action';
import type { BankAccountHolder } from './records';

const type = (name: string) => `vantorix/LocalBank/${name}`;

/** The banks of a country, whose code is in lower case everywhere here. */
export const loadBanks = action<{ countryCode: string }>(type('LOAD_BANKS'));
export const loadBanksSuccess = action<{ countryCode: string; bankNames: string[] }>(type('LOAD_BANKS_SUCCESS'));

interface AccountOfBank {
  countryCode: string;
  bankAccountNumber: string;
}
/** Asks whose account it is; `refetch` asks the bank again instead of taking what is known. */
export const loadBankAccountName = action<AccountOfBank & { bankName: string; refetch?: boolean }>(
  type('LOAD_BANK_ACCOUNT_NAME'),
);
export const loadBankAccountNameSuccess = action<AccountOfBank & { result: BankAccountHolder }>(
  type('LOAD_BANK_ACCOUNT_NAME_SUCCESS'),
);
export const loadBankAccountNameError = action<AccountOfBank & { error: unknown }>(
  type('LOAD_BANK_ACCOUNT_NAME_ERROR'),
);
