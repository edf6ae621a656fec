/*
 * Shows the locked amount in one line, with a button that opens a dialog listing the rooms behind
 * it. The dialog's content is a container that reads the store itself, so the amount is the one
 * thing handed down.
 */
import { useState } from 'react';
import { DisplayBalanceView } from '@/core/accounts/hiding';
import { beforeValue, translate } from '@/i18n';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { InfoDialog } from '../InfoDialog';
import type { MinerInfo } from '../records';
import { styles } from '../styles';
import { LockedRoomsContainer } from './LockedRoomsContainer';

/** What waits for others to verify who they are; nothing where nothing waits. */
export function LockedReward({ kovraRewardLock }: { kovraRewardLock: MinerInfo['kovra_reward_lock'] }) {
  const [isOpened, setOpened] = useState(false);
  // Number() makes a text such as "0.00" count as zero, though the string itself is truthy; an
  // amount that doesn't parse hides the line too. The hook above has to stay before this return,
  // or the order of hooks would change between renders.
  if (!Number(kovraRewardLock)) return null;
  return (
    <Box backgroundColor="white" padding="4x" style={styles.ends}>
      <VText>
        {beforeValue(translate('kovra_locked'))}
        <VText bold>
          <DisplayBalanceView>{kovraRewardLock}</DisplayBalanceView>
        </VText>
      </VText>
      <Button type="light" size="extra-small" title={translate('room_show_locked')} onPress={() => setOpened(true)} />
      <InfoDialog title={translate('kovra_locked')} isOpened={isOpened} onClose={() => setOpened(false)}>
        <LockedRoomsContainer kovraRewardLock={kovraRewardLock} />
      </InfoDialog>
    </Box>
  );
}
