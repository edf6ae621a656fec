import { toLowerCase, toUpperCase } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';

/** In lower case. Some money is that of several countries. */
export const getCountryCodesByCurrency = (currency: string) =>
  Object.entries(getServerEnvFromStore('country_currencies', {})).flatMap(([country, one]) =>
    toUpperCase(one) === toUpperCase(currency) ? [country] : [],
  );

/** What people call a bank, where that is not the name that its accounts have. */
export const getBankInfoByCountryAndName = (countryCode: string, bankName: string) => {
  const custom_name = getServerEnvFromStore('country_fiat_deposits', {})[toLowerCase(countryCode)]?.custom_bank_names?.[
    bankName
  ];
  return custom_name ? { custom_name } : undefined;
};

export const getBankInfoByCurrencyAndName = (currency: string, bankName: string) =>
  getCountryCodesByCurrency(currency)
    .map(country => getBankInfoByCountryAndName(country, bankName))
    .find(Boolean);
