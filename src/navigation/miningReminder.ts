import { onThisDevice } from '@/core/clock';
import { loadWords, translate } from '@/i18n';
import { isBuilt } from './router/pages';

/** Reminds a user of the next time (in unix seconds) at which the exchange's own coin can be mined, if that is ahead. */
export async function miningReminder(nextMineAt?: number | null) {
  const time = onThisDevice((nextMineAt ?? 0) * 1000);
  if (time <= Date.now() || !isBuilt('root.landing', { mode: 'kovra' })) return undefined;
  await loadWords('navigationPhone');
  return {
    type: 'kovra',
    time,
    title: translate('remind_mining_kovra_noti_title'),
    body: translate('remind_mining_kovra_noti_body'),
    data: { sref: 'root.landing({"mode":"kovra"})' },
  };
}
