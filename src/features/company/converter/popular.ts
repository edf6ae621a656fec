import { type Amount, divide, formatCoinAmount, formatCurrency, multiply } from '@/core/amounts';

const BITCOINS = [1, 0.1, 0.01, 0.05, 0.0001];
const MONEY = [1000, 10000, 100000, 500000, 1000000];

export interface Conversions {
  from: string;
  to: string;
  lines: { amount: string; worth: string }[];
}

/** The amounts that most people want to know, at a price of one Bitcoin: to the country's money, and back. */
export const popularConversions = (fiatCurrency: string, price: Amount): Conversions[] => [
  { from: 'BTC', to: fiatCurrency, lines: BITCOINS.map(lineAt(price, fiatCurrency, 2)) },
  { from: fiatCurrency, to: 'BTC', lines: MONEY.map(lineAt(divide(1, price), 'BTC', 6)) },
];

const lineAt = (rate: Amount, to: string, precision: number) => (amount: number) => ({
  amount: formatCurrency(amount),
  // A little money is still some Bitcoin, and never 0.
  worth: formatCoinAmount(multiply(amount, rate), to, { precision, recalculatePrecicionIfZero: true }),
});
