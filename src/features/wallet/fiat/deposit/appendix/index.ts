/** The proof of a payment: how a deposit was paid, and the form that asks for it. */
import { getStore } from '@/core/store';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { localBankFeature } from '../../../bank-accounts/local-bank';

export { AppendixFunctionalButton } from './AppendixFunctionalButton';
export { appendixDialogFeature } from './feature';

export const FiatDepositAppendixDialog = popupOnDemand(async () => {
  const [dialog] = await Promise.all([
    import('./FiatDepositAppendixDialog'),
    getStore()?.addFeature(localBankFeature), // some countries' banks say whose an account is
  ]);
  return dialog.FiatDepositAppendixDialog;
});
