import { onThisDevice } from '@/core/clock';
import type { CurrentUserRecord } from '@/core/session/records';
import { loadWords, translate } from '@/i18n';
import { send } from './send';

/** For which time it was asked last: the user's record comes again and again. */
let asked = 0;

/** The phone app reminds the user of the next time at which the exchange's own coin can be mined, also when it is closed. */
export async function sendMiningReminder({ next_mine_at = 0 }: Pick<CurrentUserRecord, 'next_mine_at'>) {
  const time = onThisDevice((next_mine_at ?? 0) * 1000);
  if (time <= Date.now() || next_mine_at === asked) return;
  asked = next_mine_at;
  await loadWords('navigationPhone');
  send('SET_SCHEDULE_NOTIFICATION', {
    type: 'kovra',
    time,
    title: translate('remind_mining_kovra_noti_title'),
    body: translate('remind_mining_kovra_noti_body'),
    data: { sref: 'root.landing({"mode":"kovra"})' },
  });
}
