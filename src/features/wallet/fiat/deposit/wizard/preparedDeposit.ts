import type { DepositOption } from '../../deposit-method';
import { showBankAccounts } from '../bank-accounts/showBankAccounts';

/** What was chosen so far, before there is a deposit. */
export interface PreparedDeposit {
  fiatAmount?: string;
  method?: DepositOption;
  /** The amount cannot be served; the server named another. */
  p2pFailed?: boolean;
}

export type FiatDepositStep = 'input-amount' | 'select-method' | 'select-bank-account';

/** The step that is due: each answer leads to the next one. */
export function depositStep({ fiatAmount, method, p2pFailed }: PreparedDeposit): FiatDepositStep {
  if (!Number(fiatAmount) || p2pFailed) return 'input-amount';
  return method?.bank_name && showBankAccounts(method.bank_name) ? 'select-bank-account' : 'select-method';
}
