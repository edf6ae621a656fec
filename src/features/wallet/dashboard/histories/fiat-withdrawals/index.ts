import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import type { HistoryProps } from '../history-list/historyProps';

/** Money that left a wallet for a bank. Its code comes with the first look. */
const FiatWithdrawalHistory = later<HistoryProps>(async () => {
  const [view, { fiatWithdrawalHistoryFeature }] = await Promise.all([
    import('./FiatWithdrawalHistory'),
    import('./feature'),
    loadWords('wallet', 'coreStatuses', 'p2pTradeRoom'),
  ]);
  await getStore()?.addFeature(fiatWithdrawalHistoryFeature);
  return view.FiatWithdrawalHistory;
});
export default FiatWithdrawalHistory;
