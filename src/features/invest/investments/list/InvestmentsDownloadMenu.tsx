/*
 * Offers the open and the closed investments as a CSV by mail. Choosing one dispatches the request
 * and logs the choice; the notice about it is drawn by another component from the store.
 */
import { useDispatch } from 'react-redux';
import { sendEventLog } from '@/core/analytics';
import { translate } from '@/i18n';
import { PlainText } from '@/ui/classic/PlainText';
import { SelectDropdownIcon } from '@/ui/classic/SelectDropdownIcon';
import { requestDownloadInvestments } from '../actions';
import type { InvestmentGroup } from '../records';

/**
 * Wording for the event log only; the request itself carries the plain group name.
 */
const logged = { open: 'opening investments', finalized: 'closed investments' };

/** Either list as a file, by mail. */
export function InvestmentsDownloadMenu() {
  const dispatch = useDispatch();
  const downloadType = <PlainText bold>CSV</PlainText>;
  // Builds both entries, so that label, request and log entry of one cannot get mixed up with the
  // other.
  const item = (group: InvestmentGroup) => ({
    label: translate(`download_${group}_investments`, { downloadType }),
    onClick: () => {
      // The log entry follows at once and does not wait to learn whether the server accepts.
      dispatch(requestDownloadInvestments(group));
      sendEventLog('invest_download_history', { file_type: logged[group] });
    },
  });
  return (
    <SelectDropdownIcon
      testID="investment-download"
      size="md"
      alignRight
      toggleProps={{ icon: 'download', accessibilityLabel: translate('download') }}
      items={[item('open'), item('finalized')]}
    />
  );
}
