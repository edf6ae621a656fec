import { eventChannel } from 'redux-saga';
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { selectUserId } from '@/core/session/selectors';
import { otherTabs } from '@/platform/otherTabs';
import type { markAllNotificationsStatus, updateCounts } from './actions';

type Change = ReturnType<typeof markAllNotificationsStatus | typeof updateCounts>;

/** The session speaks to the other tabs too: only ours tell of a list. */
interface News {
  notifications?: Change;
  reader?: number;
}

/** Changes the list here and in the browser's other tabs: what was read in one is not new in the next. */
export function* putInAllTabs(change: Change) {
  yield* put(change);
  yield* call(otherTabs.tell, { notifications: change, reader: yield* select(selectUserId) });
}

export function* watchNotificationsElsewhere() {
  yield* takeEvery(eventChannel<News>(otherTabs.listen as (tell: (news: News) => void) => () => void), hear);
}

function* hear({ notifications, reader }: News) {
  if (notifications && reader === (yield* select(selectUserId))) yield* put(notifications);
}
