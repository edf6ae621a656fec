/** Money of a country that was paid in, and the proof of whose account it came from. */
import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import type { HistoryProps } from '../history-list/historyProps';

/** For pages that bring `./feature`, and the words of "wallet". */
export const OwnershipProof = later(async () => (await import('./OwnershipProof')).OwnershipProof, null);

export const FiatDepositHistory = later<HistoryProps>(async () => {
  const [view, { fiatDepositHistoryFeature }] = await Promise.all([
    import('./FiatDepositHistory'),
    import('./feature'),
    loadWords('wallet', 'coreStatuses', 'p2pTradeRoom'),
  ]);
  await getStore()?.addFeature(fiatDepositHistoryFeature);
  return view.FiatDepositHistory;
});
