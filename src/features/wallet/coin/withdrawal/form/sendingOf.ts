import { getCoinWithdrawalFeeFromLayer, getCoinWithdrawalFeeWithAmountPercentage } from '@/core/accounts';
import type { DailyRemainingQuota } from '@/core/accounts/records';
import {
  type Amount,
  type AmountOptions,
  formatCoinAmount,
  formatCurrency,
  normalizeAmountString,
} from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { COIN_CURRENCY_CONFIG } from '@/core/env/globals';
import { detectPossibleCoinLayers, layersOf } from '../../../dashboard/networks';
import type { WithdrawalType } from '../records';
import type { WithdrawalValues } from './values';

export interface Way {
  /** Lower case. */
  coinCurrency: string;
  withdrawalType: WithdrawalType;
}

interface Choices extends Way {
  /** The network that somebody chose by hand. */
  chosenLayer: string | null;
  /** What is in the wallet and not set aside; absent until that is known. */
  available?: Amount;
  leftToday?: DailyRemainingQuota;
}

/** What follows from what was typed. */
export interface Sending extends Way {
  /** The network on which the coins will travel. */
  selectedCoinLayer: string | null;
  /** The address can be on no other, also on none that the coin doesn't travel by: it is known to be the right one. */
  autoMatched: boolean;
  withdrawalFee: Amount;
  /** The most that can arrive: the fee is covered too. Absent while nobody knows. */
  availableWithdrawableBalance?: string;
  /** What may leave before the day is over; absent until that is known. */
  leftToday?: DailyRemainingQuota;
}

export const goesToAddress = (type: WithdrawalType) =>
  type === 'withdraw_to_wallet' || type === 'derivative_withdrawal';
/** Nobody knows the fee yet: each network has its own. */
export const awaitsNetwork = ({ coinCurrency, withdrawalType, selectedCoinLayer }: Sending) =>
  goesToAddress(withdrawalType) && layersOf(coinCurrency).length > 0 && !selectedCoinLayer;
/** Coins that stay with the exchange's users cost nothing. */
const isCharged = (type: WithdrawalType) => goesToAddress(type) || type === 'create_voucher';

export const digitsOf = (coin: string) => COIN_CURRENCY_CONFIG.precision_digits?.[coin] ?? 2;

function feeOf({ coinCurrency: coin, withdrawalType }: Way, amount: Amount, layer?: string): Amount {
  if (!isCharged(withdrawalType)) return 0;
  return getCoinWithdrawalFeeWithAmountPercentage(coin, amount, layer) || getCoinWithdrawalFeeFromLayer(coin, layer);
}

/** Exact to the last digit, and cut there. */
function mostToSend({ coinCurrency: coin, withdrawalType }: Way, available: Amount | undefined, layer?: string) {
  if (available === undefined) return undefined;
  const all = exactly(available);
  const percentage = isCharged(withdrawalType) && getCoinWithdrawalFeeWithAmountPercentage(coin, 100, layer);
  const most = percentage
    ? all?.times(100).div(exactly(percentage)?.plus(100) ?? 100)
    : all?.minus(isCharged(withdrawalType) ? getCoinWithdrawalFeeFromLayer(coin, layer) : 0);
  return most?.gt(0) ? normalizeAmountString(formatCurrency(most.toFixed(), digitsOf(coin), { strip: true })) : '0';
}

/** An address that can be on one network alone names it. Else it is the chosen one, unless the address is on another. */
function networkOf(address: string, { coinCurrency, withdrawalType, chosenLayer }: Choices) {
  if (!goesToAddress(withdrawalType) || layersOf(coinCurrency).length === 0) return null;
  if (!address) return chosenLayer;
  const possible = detectPossibleCoinLayers(address, coinCurrency);
  if (possible.length === 1) return possible[0] ?? null;
  return chosenLayer && possible.includes(chosenLayer) ? chosenLayer : null;
}

export function sendingOf(values: WithdrawalValues, { chosenLayer, available, leftToday, ...way }: Choices): Sending {
  const address = values.coin_address.trim();
  const selectedCoinLayer = networkOf(address, { chosenLayer, available, ...way });
  const layer = selectedCoinLayer ?? undefined;
  return {
    ...way,
    selectedCoinLayer,
    autoMatched: layer !== undefined && detectPossibleCoinLayers(address).length === 1,
    withdrawalFee: feeOf(way, values.coin_amount, layer),
    availableWithdrawableBalance: mostToSend(way, available, layer),
    leftToday,
  };
}

/** Never cut: a part of an amount can have more digits than the coin. */
export function amountInFull(amount: Amount, coin: string, options: AmountOptions = {}) {
  const decimals = exactly(amount)?.toFixed().split('.')[1]?.length ?? 0;
  return formatCoinAmount(amount, coin, { ...options, precision: Math.max(digitsOf(coin), decimals) });
}

/** What leaves the wallet. */
export const totalOf = (amount: Amount, fee: Amount) => exactly(amount)?.plus(fee).toFixed() ?? '0';
