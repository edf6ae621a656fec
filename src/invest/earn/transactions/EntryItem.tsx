/*
 * Draws one deposit or withdrawal as a row with its amount, time and a coloured status. The status
 * is used twice, to pick the colour and to build the text key: "pending" gives "warning-light" and
 * "status_pending". A new status therefore needs an entry here and words.
 */
import { View } from 'react-native';
import { translate } from '@/i18n';
import { inCoin } from '@/invest/coin-input';
import { Lozenge } from '@/ui/components/Lozenge';
import { EntryRow } from '@/wallet/dashboard/histories';
import type { EarnEntry } from '../records';

const looks = { pending: 'warning-light', processed: 'success-light', cancelled: 'cancel-light' } as const;

export const EntryItem = ({ entry }: { entry: EarnEntry }) => {
  const { id, coin_amount, coin_currency, created_at_timestamp, status } = entry;
  return (
    <EntryRow testID={`entry-${id}`} name={inCoin(coin_amount, coin_currency)} time={created_at_timestamp}>
      <View>
        <Lozenge variant={looks[status]}>{translate(`status_${status}`)}</Lozenge>
      </View>
    </EntryRow>
  );
};
