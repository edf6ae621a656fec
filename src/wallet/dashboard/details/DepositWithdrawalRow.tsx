/*
 * Draws one entry of a wallet's details, for money and coins alike. The wallet's currencyType
 * decides which fields of the entry are read, while detailsOf names the page that the entry
 * belongs to. The same EntryRow is returned bare or inside a Pressable, depending on whether that
 * page is built.
 */
import { Pressable, View } from 'react-native';
import { renderHideBalance } from '@/core/accounts/hiding';
import { usePageLink } from '@/core/location/pageLink';
import { translate } from '@/i18n';
import { isBuilt } from '@/navigation';
import { Lozenge } from '@/ui/components/Lozenge';
import { VText } from '@/ui/kit/VText';
import { EntryRow } from '../histories';
import type { Wallet } from './actions';
import { detailsOf } from './detailsOf';
import type { DepositWithdrawalHistoryItem } from './records';
import { standingOfEntry } from './standingOfEntry';

/** What came into the wallet or left it; a press opens its own page. */
export function DepositWithdrawalRow({ entry, ...wallet }: Wallet & { entry: DepositWithdrawalHistoryItem }) {
  const { currency, currencyType } = wallet;
  const { type, created_at_timestamp } = entry;
  const { text, variant } = standingOfEntry(entry, currencyType);
  const isFiat = currencyType === 'fiat';
  const page = detailsOf(entry, wallet);
  // The link is made even for a page that is not built, since a hook has to run on each render.
  const link = usePageLink(page);
  const leadsOn = isBuilt(page.type, page.payload);
  // A coin entry without a username, or with an empty one, shows its address instead. A missing
  // amount counts as 0.
  const row = (
    <EntryRow
      name={translate(`transaction_${type === 'withdrawal' ? 'fiat_withdrawal' : 'deposit_fiat'}_operation`)}
      note={isFiat ? entry.ref : entry.receiver_username || entry.coin_address}
      time={created_at_timestamp}
      leadsOn={leadsOn}
    >
      <VText bold>
        {renderHideBalance((isFiat ? entry.fiat_amount : entry.coin_amount) ?? 0, currency, { keepsFirstDigits: true })}
      </VText>
      <View>
        <Lozenge variant={variant}>{translate(text)}</Lozenge>
      </View>
    </EntryRow>
  );
  return leadsOn ? <Pressable {...link}>{row}</Pressable> : row;
}
