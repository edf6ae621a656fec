/*
 * Lists the parts of the user's reward in a two-column table, with the total last. The amounts are
 * shown as the server sent them; nothing is added up here.
 */
import { translate } from '@/i18n';
import { VTable } from '@/ui/classic/VTable';
import { VText } from '@/ui/kit/VText';
import type { MinerReceive } from '../records';

interface Props {
  minerReceive: MinerReceive;
  isNewbie: boolean;
}

/** What the room will bring, item by item. */
export function MinerReceiveDialogBody({ minerReceive: receive, isNewbie }: Props) {
  // The first entry of a pair is both the translation key and the React key, so no label may occur
  // twice. The signup bonus is spread in for newbies and adds no row for others.
  const rows = [
    ['room_reward', receive.kovra_per_miner],
    ['invite_newbie_bonus', receive.kovra_invite_newbie],
    ['invite_new_signup_user_bonus', receive.kovra_invite_new_signup],
    ...(isNewbie ? ([['new_signup_user_bonus', receive.kovra_bonus_newbie_join]] as const) : []),
    ['total', receive.kovra_total],
  ] as const;
  return (
    <VTable fullWidth>
      {rows.map(([label, amount]) => (
        <VTable.Row key={label}>
          <VTable.Data>
            <VText bold>{translate(label)}</VText>
          </VTable.Data>
          <VTable.Data>
            <VText bold>{`${amount} KOVRA`}</VText>
          </VTable.Data>
        </VTable.Row>
      ))}
    </VTable>
  );
}
