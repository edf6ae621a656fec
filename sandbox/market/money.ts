import { countries } from '../environment/countries';

/** What one US dollar buys of each country's money. */
export const perDollar: Record<string, number> = {
  VND: 25400,
  NGN: 1540,
  ZAR: 17.9,
  INR: 86.2,
  KES: 129,
  VES: 108,
  IDR: 16300,
  PHP: 56.8,
  KHR: 4020,
  LAK: 21600,
  THB: 32.6,
  GBP: 0.74,
  USD: 1,
};

/** The money of a country: "VND" for "vn". */
export const currencyOf = (country: string) => countries[country]?.currency ?? 'USD';
