import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import type { CreateAccountDialogProps } from './CreateAccountDialog';

/** The form for an own account, for pages that seldom need it: everything comes when it is first shown. */
const CreateAccountDialog = later<CreateAccountDialogProps>(async () => {
  const [dialog, { fiatWithdrawalFeature }, { localBankFeature }] = await Promise.all([
    import('./CreateAccountDialog'),
    import('../../feature'),
    import('../../../../bank-accounts/local-bank'),
    loadWords('walletMoney', 'p2pTrading', 'wallet'),
  ]);
  for (const feature of [fiatWithdrawalFeature, localBankFeature]) await getStore()?.addFeature(feature);
  return dialog.CreateAccountDialog;
}, null);
export default CreateAccountDialog;
