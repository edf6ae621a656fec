import { Pressable } from 'react-native';
import { renderHideBalance } from '@/core/accounts/hiding';
import { formatDateTime } from '@/core/dates';
import { usePageLink } from '@/core/location/pageLink';
import { TRANSLATIONS, translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Lozenge } from '@/ui/components/Lozenge';
import { VText } from '@/ui/kit/VText';
import type { Wallet } from './actions';
import { detailsOf } from './detailsOf';
import { EntryRow } from './EntryRow';
import type { DepositWithdrawalHistoryItem } from './records';
import { statusLook } from './statusLook';

/** What came into the wallet or left it; a press opens its own page. */
export function DepositWithdrawalRow({ entry, ...wallet }: Wallet & { entry: DepositWithdrawalHistoryItem }) {
  const { currency, currencyType } = wallet;
  const { type, status, created_at_timestamp } = entry;
  const isFiat = currencyType === 'fiat';
  const page = detailsOf(entry, wallet);
  const link = usePageLink(page);
  const row = (
    <EntryRow
      name={translate(type === 'withdrawal' ? 'withdraw' : 'deposit')}
      note={isFiat ? entry.ref : entry.receiver_username || entry.coin_address}
      time={formatDateTime(created_at_timestamp)}
    >
      <VText bold>
        {renderHideBalance((isFiat ? entry.fiat_amount : entry.coin_amount) ?? 0, currency, { keepsFirstDigits: true })}
      </VText>
      <Lozenge variant={statusLook(status)}>{translate(`status_${status}`, {}, TRANSLATIONS, true)}</Lozenge>
    </EntryRow>
  );
  return isBuilt(page.type, page.payload) ? <Pressable {...link}>{row}</Pressable> : row;
}
