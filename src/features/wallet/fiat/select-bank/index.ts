/** Asks how to pay money into the wallet. What it needs comes with it, once somebody is short of money. */
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { popupOnDemand } from '@/ui/base/popupOnDemand';

export const SelectBankOnDemand = popupOnDemand(async () => {
  const [{ SelectBankDialog, depositMethodFeatures }] = await Promise.all([
    import('../deposit-method'),
    loadWords('wallet', 'walletMoney', 'p2pTrading'),
  ]);
  for (const feature of depositMethodFeatures) await getStore()?.addFeature(feature);
  return SelectBankDialog;
});
