import { call, fork, put, select, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get } from '@/core/http';
import { keepFollowing, type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { Conversation, ConversationsPage } from '../records';
import {
  loadConversations,
  loadConversationsError,
  loadConversationsSuccess,
  refreshConversations,
  subscribeToConversations,
  unsubscribeFromConversations,
} from './actions';
import { conversations as slice } from './slice';

const ask = (page: number) => get<ConversationsPage>('/api/v1/mlm/conversations', { page });

/** With whom the user writes: page by page, and live as long as the list is shown. */
export function* watchConversations() {
  yield* takeEvery(loadConversations, load);
  yield* fork(keepFollowing, {
    open: subscribeToConversations,
    close: unsubscribeFromConversations,
    refOf: ({ userId }: { userId: number }) => String(userId),
    join,
    catchUp,
  });
}

function* load({ payload: { page } }: ActionOf<typeof loadConversations>) {
  try {
    const { conversations, meta } = yield* call(ask, page);
    yield* put(loadConversationsSuccess({ conversations, meta }));
    if (page === 1) yield* bringUpToDate(conversations);
  } catch (error) {
    const failure = failureOf(error);
    noticeError(failure.message);
    yield* put(loadConversationsError({ error: failure }));
  }
}

/** A list that was shown before may have missed messages, and that others were read. */
function* catchUp() {
  const { meta, fetchError } = yield* select(slice.select);
  // Nothing has come yet, and the page says so: what failed without a connection comes by itself once there is one.
  if (fetchError && !meta) return yield* put(loadConversations({ page: 1 }));
  try {
    yield* bringUpToDate((yield* call(ask, 1)).conversations);
  } catch (error) {
    reportError(error); // the list stays as it was, and hears of the next message
  }
}

/** Each goes to the top, the newest last. What came live while the servers answered is newer than their answer. */
function* bringUpToDate(answer: Conversation[]) {
  const { conversations = [] } = yield* select(slice.select);
  const newest = answer.map(one => {
    const known = conversations.find(({ id }) => id === one.id);
    return known && known.new_message_at_timestamp > one.new_message_at_timestamp ? known : one;
  });
  newest.sort((a, b) => a.new_message_at_timestamp - b.new_message_at_timestamp);
  for (const conversation of newest) yield* put(refreshConversations({ conversation }));
}

function* join(userId: string) {
  function* hear({ channel: _, event, ...conversation }: SocketMessage<Conversation>) {
    yield* put(refreshConversations({ conversation }));
  }
  const leave = yield* subscribe({ channel: `${userId}:conversations`, event: 'new-message', callback: hear });
  const { meta, fetchLoading } = yield* select(slice.select);
  if (meta && !fetchLoading) yield* fork(catchUp);
  return leave;
}
