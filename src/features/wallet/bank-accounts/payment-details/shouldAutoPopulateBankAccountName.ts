interface Account {
  countryCode: string;
  /** In a form that pays into the exchange's wallet, or out of it. */
  isInFiatDepositOrWithdrawal?: boolean;
  bankNameFormValue?: string;
  indianBanks?: { name: string }[];
  countryCurrencies?: Record<string, string>;
  /** By the currency, in lower case. */
  fiatWalletBanksEnv?: Record<string, string[]>;
  countryBankAccountResolving?: Record<string, boolean>;
}

/** Whether the bank can be asked whose an account is, so that nobody has to type the name. */
export function shouldAutoPopulateBankAccountName({
  countryCode,
  isInFiatDepositOrWithdrawal = false,
  bankNameFormValue = '',
  indianBanks = [],
  countryCurrencies = {},
  fiatWalletBanksEnv = {},
  countryBankAccountResolving = {},
}: Account): boolean {
  if (countryCode === 'in' && indianBanks.some(({ name }) => name === bankNameFormValue)) return true;
  const currency = countryCurrencies[countryCode]?.toLowerCase() ?? '';
  const isKnown = isInFiatDepositOrWithdrawal || fiatWalletBanksEnv[currency]?.includes(bankNameFormValue);
  return Boolean(isKnown && countryBankAccountResolving[countryCode]);
}
