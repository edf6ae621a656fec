/*
 * Offers a dropdown with two CSV downloads, all withdrawals or the completed ones. A choice
 * downloads nothing here: it hands a status and the selected kind to onRequestDownloadWithdrawals,
 * and does nothing when that callback is absent.
 */
import { translate } from '@/i18n';
import { PlainText, SelectDropdownIcon } from '@/ui/classic';

export interface DownloadMenuProps {
  /** "coin_gift", or any other kind of withdrawal. */
  selectedWithdrawalType?: string;
  onRequestDownloadWithdrawals?(wanted: { status: string; selectedWithdrawalType?: string }): void;
}

/** Withdrawals as a file. */
export function DownloadMenu({ selectedWithdrawalType, onRequestDownloadWithdrawals }: DownloadMenuProps) {
  const downloadType = <PlainText bold>CSV</PlainText>;
  const item = (key: 'download_all_withdrawals' | 'download_completed_withdrawals', status: string) => ({
    label: translate(key, { downloadType }),
    onClick: () => onRequestDownloadWithdrawals?.({ status, selectedWithdrawalType }),
  });
  // Completed gifts go by another status: 'coin_gift' asks for 'received', while
  // 'coin_withdrawal', or no kind at all, asks for 'approved'.
  const completed = selectedWithdrawalType === 'coin_gift' ? 'received' : 'approved';
  return (
    <SelectDropdownIcon
      size="md"
      alignRight
      toggleProps={{ icon: 'download', accessibilityLabel: translate('download') }}
      items={[item('download_all_withdrawals', 'all'), item('download_completed_withdrawals', completed)]}
    />
  );
}
