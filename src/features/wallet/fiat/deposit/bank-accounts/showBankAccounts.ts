import { getServerEnvFromStore } from '@/core/env';

/** Whether people who pay from this bank say from which of their accounts. */
export const showBankAccounts = (bankName: string) =>
  getServerEnvFromStore('re_use_pay_from_banks_arr', []).includes(bankName);
