import { View } from 'react-native';
import { EntryRow } from '@/features/wallet/dashboard/histories';
import { translate } from '@/i18n';
import { Lozenge } from '@/ui/classic/Lozenge';
import { inCoin } from '../../coin-input';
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
