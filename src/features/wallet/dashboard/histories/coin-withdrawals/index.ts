import { getStore } from '@/core/store';
import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';
import type { HistoryProps } from '../history-list/historyProps';

/** The coins that went out of a wallet, and the gifts. Its code comes with the first look. */
const CoinWithdrawalHistory = later<HistoryProps>(async () => {
  const [view, { coinWithdrawalHistoryFeature }, { withdrawalCreateFeature }] = await Promise.all([
    import('./CoinWithdrawalHistory'),
    import('./feature'),
    import('../../../coin/withdrawal/feature'), // leads to the page where a withdrawal is confirmed
    loadWords('wallet', 'coreStatuses'),
  ]);
  const store = getStore();
  await Promise.all([store?.addFeature(coinWithdrawalHistoryFeature), store?.addFeature(withdrawalCreateFeature)]);
  return view.CoinWithdrawalHistory;
});
export default CoinWithdrawalHistory;
