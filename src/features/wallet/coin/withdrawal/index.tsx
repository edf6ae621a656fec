/*
 * Fetches the form and the module listing its features and words side by side, then readies both
 * before the view exists.
 */
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

/** Sending a coin, beside the list of wallets. */
export const DashboardWalletWithdrawCoinView = later<{ currency: string }>(async () => {
  const [{ WithdrawalCreateView }, { features = [], words = [] }] = await Promise.all([
    import('./form/WithdrawalCreateView'),
    import('./screens'),
  ]);
  await Promise.all([loadWords(...words), ...features.map(feature => getStore()?.addFeature(feature))]);
  // The key gives another currency a new form, so nothing entered for one coin carries over.
  return ({ currency }) => <WithdrawalCreateView key={currency} coinCurrency={currency} />;
});
