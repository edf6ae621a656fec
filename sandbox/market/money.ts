import { countries } from '../environment/countries';

/** What one US dollar buys of each country's money. */
export const money: Record<string, { perDollar: number }> = {
  VND: { perDollar: 25400 },
  NGN: { perDollar: 1540 },
  ZAR: { perDollar: 17.9 },
  INR: { perDollar: 86.2 },
  IDR: { perDollar: 16300 },
  PHP: { perDollar: 56.8 },
  KHR: { perDollar: 4020 },
  LAK: { perDollar: 21600 },
  THB: { perDollar: 32.6 },
  GBP: { perDollar: 0.74 },
  USD: { perDollar: 1 },
};

/** The money of a country: "VND" for "vn". */
export const currencyOf = (country: string) => countries[country]?.currency ?? 'USD';
