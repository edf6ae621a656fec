import { call } from 'typed-redux-saga';
import type { CurrentUserRecord } from '@/core/session/records';
import { miningReminder } from '../miningReminder';
import { send } from './send';

/** For which time it was asked last: the user's record comes again and again. */
let asked: CurrentUserRecord['next_mine_at'];

/** The phone app reminds the user to mine, also when it is closed. */
export function* remindOfMining({ next_mine_at }: Pick<CurrentUserRecord, 'next_mine_at'>) {
  if (next_mine_at === asked) return;
  const reminder = yield* call(miningReminder, next_mine_at);
  if (!reminder) return;
  asked = next_mine_at;
  send('SET_SCHEDULE_NOTIFICATION', reminder);
}

/** Whoever has left is reminded of nothing: the next one to look at this phone may be somebody else. */
export function forgetReminders() {
  asked = undefined;
  send('CANCEL_SCHEDULED_NOTIFICATIONS');
}
