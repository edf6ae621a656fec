import { isCoinCurrency, isFiatCurrency } from '@/core/amounts';
import type { SideViewPayload, WalletAction } from '../records';
import { isAltcoin, isDepositableAndWithdrawableCoin } from '../rules';

const actions: WalletAction[] = ['deposit', 'withdrawal', 'history'];
const word = (value: unknown) => (typeof value === 'string' ? value.trim().toLowerCase() : '');

const typeOf = (code: string) => {
  if (isFiatCurrency(code)) return 'fiat';
  const isCoin = isCoinCurrency(code) || isDepositableAndWithdrawableCoin(code) || isAltcoin(code);
  return isCoin ? 'coin' : undefined;
};

/** The wallet and the screen that an address names. Anybody can write one: only words that we know count, in any case. */
export function chosenWallet(params: { currency?: unknown; action?: unknown }): SideViewPayload | undefined {
  const currency = word(params.currency);
  const currencyType = typeOf(currency);
  const actionType = actions.find(one => one === word(params.action));
  return currencyType && actionType && { currency, currencyType, actionType };
}
