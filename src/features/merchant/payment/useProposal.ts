import { useSelectAccountInfo } from '@/core/accounts';
import { subtract } from '@/core/amounts';
import { amountIn } from '../received';
import type { MerchantCharge, PaymentMethod } from './records';

const METHODS: PaymentMethod[] = ['vantorix_coin_wallet', 'buy_coin', 'deposit_coin'];

/** The ways that the merchant takes, in the order in which they take longer. */
export function methodsOf({ preferred_payment_options: wanted = [] }: MerchantCharge) {
  const taken = METHODS.filter(method => wanted.includes(method));
  return taken.length > 0 ? taken : METHODS;
}

/** The coins that it can be paid with, its own first. */
export const coinsOf = ({ coin_currency, equivalent_coin_amounts = {} }: MerchantCharge) => [
  ...new Set([coin_currency, ...Object.keys(equivalent_coin_amounts)]),
];

/** What most people would choose: the wallet if there is enough of a coin in it, else buying. */
export function useProposal(charge: MerchantCharge) {
  const accounts = useSelectAccountInfo();
  const methods = methodsOf(charge);
  const isEnough = (coin: string) =>
    subtract(accounts?.[coin]?.account?.available_balance ?? 0, amountIn(charge, coin)) >= 0;
  const covered = coinsOf(charge).find(isEnough);
  // Balances that are not there yet are no reason to send somebody another way.
  const [first, second = first] = methods as [PaymentMethod, PaymentMethod?];
  const method = first === 'vantorix_coin_wallet' && accounts && !covered ? second : first;
  // Only the charge's own coin can be bought for it.
  const coin = method === 'buy_coin' ? undefined : covered;
  return { method, coin: coin ?? charge.coin_currency };
}
