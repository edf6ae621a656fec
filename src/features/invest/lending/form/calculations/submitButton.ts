import { type Amount, add, displayCurrency, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import type { LendingType } from '../../records';
import { isClosed } from './closed';

interface Entered {
  inputAmount: Amount;
  lendingType: LendingType;
  availableBalance: Amount;
  /** Before the wallet or the position has come, its amounts read as nothing. */
  isKnown: Record<LendingType, boolean>;
  borrowAvailableAmount: Amount;
  withdrawAvailableAmount: Amount;
  /** The most that the pool takes of the coin, and what it has. */
  reserveLimit: Amount;
  totalLiquiditySupply: Amount;
  isUserLoggedIn: boolean;
  currency: string;
}

const isAbove = (amount: Amount, limit: Amount) => Number(amount) > Number(limit);
/** As long as nobody knows what the wallet holds, the server says whether it is enough. */
const isMissing = ({ inputAmount, availableBalance, isKnown }: Entered) =>
  isKnown.supply && isAbove(inputAmount, availableBalance);
const isTooMuchForPool = ({ inputAmount, totalLiquiditySupply, reserveLimit }: Entered) =>
  isAbove(add(inputAmount, totalLiquiditySupply), reserveLimit);

/** Says what a press does, or why there is nothing to press. */
export function getDisableButtonText({ availableLiquidity, ...entered }: Entered & { availableLiquidity: Amount }) {
  const { inputAmount, lendingType, isKnown, currency } = entered;
  if (!entered.isUserLoggedIn) return translate('lending_login_to_continue');
  if (!isAbove(inputAmount, 0)) return translate('lending_enter_value');
  const isTooMuch = (limit: Amount) => isAbove(inputAmount, limit) || isAbove(inputAmount, availableLiquidity);
  if ((lendingType === 'supply' || lendingType === 'repay') && isMissing(entered))
    return translate('lending_insufficient_balance');
  if (lendingType === 'supply' && isTooMuchForPool(entered)) return translate('lending_exceed_supply_limit');
  if (lendingType === 'borrow' && isKnown.borrow && isTooMuch(entered.borrowAvailableAmount))
    return translate('lending_exceed_borrow_limit');
  if (lendingType === 'withdraw' && isKnown.withdraw && isTooMuch(entered.withdrawAvailableAmount))
    return translate('lending_exceed_withdraw_limit');
  const what = formatUniAmount(inputAmount, displayCurrency(currency), { unitFormat: 'unit', useFiatToken: false });
  return translate(`lending_${lendingType}_this`, { what });
}

/** Whoever is signed out can press it: it leads to the login. */
export function checkDisabledButton(entered: Entered): boolean {
  const { inputAmount, lendingType, currency, isUserLoggedIn } = entered;
  if (!isUserLoggedIn) return false;
  if (!Number(inputAmount) || isClosed(lendingType, currency)) return true;
  const isTooMuch: Record<LendingType, () => boolean> = {
    supply: () => isMissing(entered) || isTooMuchForPool(entered),
    borrow: () => isAbove(inputAmount, entered.borrowAvailableAmount),
    withdraw: () => isAbove(inputAmount, entered.withdrawAvailableAmount),
    repay: () => isMissing(entered),
  };
  return isTooMuch[lendingType]();
}
