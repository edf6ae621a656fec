/** The proof of a payment: how a deposit was paid, and the form that asks for it. */
import { getStore } from '@/core/store';
import { localBankFeature } from '@/p2p/offer-editor/local-bank';
import { popupOnDemand } from '@/ui/base/popupOnDemand';

export { AppendixFunctionalButton } from './AppendixFunctionalButton';
export { checkAppendixSubmitted } from './checkAppendixSubmitted';
export { appendixDialogFeature } from './feature';

export const FiatDepositAppendixDialog = popupOnDemand(async () => {
  const [dialog] = await Promise.all([
    import('./FiatDepositAppendixDialog'),
    getStore()?.addFeature(localBankFeature), // some countries' banks say whose an account is
  ]);
  return dialog.FiatDepositAppendixDialog;
});
