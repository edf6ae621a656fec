/*
 * Draws the table of rooms whose reward is locked, under a sentence that names the locked total.
 * Rooms, paging and loading state come in as props, and the withLoading wrapper deals with the
 * list's loading around it. The user's choice to hide balances applies to the total and to the
 * amount in the rows alike.
 */
import { View } from 'react-native';
import { useIsBalanceHidden } from '@/core/accounts/hiding';
import { type Amount, HIDE_BALANCE_STRING } from '@/core/amounts';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';
import type { LockedRoom, MinerInfo } from '../records';
import { styles } from '../styles';

interface Props extends LoadedList {
  rooms: LockedRoom[];
  kovraRewardLock: MinerInfo['kovra_reward_lock'];
}

export const LockedRooms = withLoading({ displayWhileLoading: false })(({ rooms, kovraRewardLock }: Props) => {
  const isHidden = useIsBalanceHidden();
  // Amounts go through here before they are drawn, so a new column with money needs it too. Room
  // ids and the count of unverified miners are no balances and stay readable.
  const shown = (amount: Amount) => (isHidden ? HIDE_BALANCE_STRING : amount);
  return (
    <View style={styles.block}>
      <VText>{translate('locked_room_desciption', { kovra_locked: shown(kovraRewardLock) })}</VText>
      <VTable fullWidth>
        <VTable.Row>
          <VTable.Data>
            <VText bold>ID</VText>
          </VTable.Data>
          <VTable.Data>
            <VText bold>{translate('kovra_locked')}</VText>
          </VTable.Data>
          <VTable.Data flex={2}>
            <VText bold>{translate('user_not_kyc')}</VText>
          </VTable.Data>
        </VTable.Row>
        {rooms.map(({ locked_info: { id, kovra_lock, miners_without_kyc } }) => (
          <VTable.Row key={id} testID="locked-room">
            <VTable.Data>{id}</VTable.Data>
            <VTable.Data>{shown(kovra_lock)}</VTable.Data>
            <VTable.Data flex={2}>{miners_without_kyc}</VTable.Data>
          </VTable.Row>
        ))}
      </VTable>
    </View>
  );
});
