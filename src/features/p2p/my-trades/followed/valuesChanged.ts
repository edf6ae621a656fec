/*
 * Compares a finished trade with what the same deal is worth at today's rate, and returns texts
 * ready for display. A purchase is measured in money and a sale in coins, so the two functions
 * differ in how they reach the current value and share changeOf for the rest.
 */
import {
  type Amount,
  displayCurrency,
  divide,
  formatCoinAmount,
  formatFiatAmount,
  formatFixedNumber,
  multiply,
  subtract,
} from '@/core/amounts';

interface Deal {
  sourceCoinAmount: Amount;
  destinationFiatAmount: Amount;
  coinCurrency: string;
  fiatCurrency: string;
  /** Of one coin, now. */
  p2pRate: Amount;
}

const inUnits = { unitFormat: 'unit' } as const;
/**
 * The percentage is relative to the earlier amount: from 100 to 90 the change is -10, and -10 ×
 * 100 / 100 gives "-10.00". An unchanged value is not losing.
 */
const changeOf = (current: number, before: Amount) => {
  const change = subtract(current, before);
  return { change, percentChanged: formatFixedNumber(divide(multiply(change, 100), before)), isLosing: change < 0 };
};

/** What was bought is now worth more money, or less. */
export function calculateBuyingTradeValuesChanged({
  sourceCoinAmount,
  destinationFiatAmount,
  coinCurrency,
  fiatCurrency,
  p2pRate,
}: Deal) {
  // 2 coins at a rate of 45 are worth 90 now.
  const current = multiply(sourceCoinAmount, p2pRate);
  const { change, ...outcome } = changeOf(current, destinationFiatAmount);
  const money = (amount: Amount) => formatFiatAmount(amount, fiatCurrency, inUnits);
  return {
    ...outcome,
    currentValue: money(current),
    valueChanged: money(change),
    currencyPairs: `${displayCurrency(fiatCurrency)} / ${displayCurrency(coinCurrency)}`,
    tradeValue: `${money(destinationFiatAmount)} / ${formatCoinAmount(sourceCoinAmount, coinCurrency, inUnits)}`,
  };
}

/** What was got for a coin would now buy more of it, or less. */
export function calculateSellingTradeValuesChanged({
  sourceCoinAmount,
  destinationFiatAmount,
  coinCurrency,
  fiatCurrency,
  p2pRate,
}: Deal) {
  // 100 received at a rate of 40 would buy 2.5 coins now, so a lower rate is a gain here.
  const current = divide(destinationFiatAmount, p2pRate);
  const { change, ...outcome } = changeOf(current, sourceCoinAmount);
  const coins = (amount: Amount) => formatCoinAmount(amount, coinCurrency, inUnits);
  return {
    ...outcome,
    currentValue: coins(current),
    valueChanged: coins(change),
    currencyPairs: `${displayCurrency(coinCurrency)} / ${displayCurrency(fiatCurrency)}`,
    tradeValue: `${coins(sourceCoinAmount)} / ${formatFiatAmount(destinationFiatAmount, fiatCurrency, inUnits)}`,
  };
}
