import type { Task } from 'redux-saga';
import { call, fork, put, join as resultOf, select } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { askUntilAnswered, failureOf, mayHaveBeenDone } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { Action, RootState } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { TradeMessage, Written } from '../../trade-room/records';
import type { Thread } from './thread';

/** One kind of chat: where its messages are, and the actions that tell what happens in it. `name` is that of a thread. */
interface Kind<Own extends Written> {
  ask(name: string): Promise<TradeMessage[]>;
  post(message: Own): Promise<TradeMessage>;
  nameOf(message: Own): string;
  /** On which the servers tell of new messages, after the user's id. */
  channelOf(name: string): string;
  selectThread(name: string): (state: RootState) => Thread<Own>;

  loaded(name: string, messages: TradeMessage[]): Action;
  notLoaded(name: string, error: { message: string }): Action;
  arrived(name: string, message: TradeMessage): Action;
  sent(message: Own): Action;
  notSent(message: Own): Action;
}

/** How messages come and go, whatever happens to the line: each is there once, and none is lost. */
export function conversation<Own extends Written>(kind: Kind<Own>) {
  const threadOf = (name: string) => select(kind.selectThread(name));

  /** Keeps what the servers hold, and after it what came by itself while they answered. */
  function* keep(name: string, answer: TradeMessage[]) {
    const { messages = [] } = yield* threadOf(name);
    const newest = answer.at(-1)?.id ?? 0;
    const newer = messages.filter(({ id = 0 }) => id > newest);
    yield* put(kind.loaded(name, [...answer, ...newer]));
  }

  function* load(name: string) {
    try {
      yield* keep(name, yield* call(kind.ask, name));
    } catch (error) {
      yield* put(kind.notLoaded(name, failureOf(error)));
    }
  }

  /** Loads what was written while nobody listened; the messages that are shown stay until then. */
  function* refresh(name: string) {
    try {
      const messages = yield* call(kind.ask, name);
      yield* noteArrival(name, messages);
      yield* keep(name, messages);
    } catch (error) {
      reportError(error, { name });
    }
  }

  /** The newest message of each chat that is on its way, or was. */
  const newest = new Map<string, Task>();

  function* send(message: Own) {
    const name = kind.nameOf(message);
    newest.set(name, yield* fork(sendAfter, newest.get(name), message));
  }

  /** In the order in which they were written: what follows a message that is not sent waits with it for its writer. */
  function* sendAfter(earlier: Task | undefined, message: Own) {
    try {
      const isItsTurn = !earlier?.isRunning() || (yield* resultOf(earlier));
      if (isItsTurn) {
        yield* deliver(message);
        return true;
      }
    } catch (error) {
      noticeError(failureOf(error).message);
    }
    yield* put(kind.notSent(message));
    return false;
  }

  function* deliver(written: Own) {
    try {
      const message = yield* call(kind.post, written);
      yield* put(kind.sent(written));
      yield* put(kind.arrived(kind.nameOf(written), message));
    } catch (error) {
      if (!mayHaveBeenDone(error) || !(yield* hasArrived(written))) throw error;
    }
  }

  /** The answer got lost: whether the message did too is seen by what the chat holds now. */
  function* hasArrived(written: Own) {
    const name = kind.nameOf(written);
    const messages = yield* askUntilAnswered(function* () {
      return yield* call(kind.ask, name);
    });
    yield* noteArrival(name, messages);
    yield* keep(name, messages);
    const { outgoing = [] } = yield* threadOf(name);
    return !outgoing.some(({ message }) => message === written);
  }

  /** An own message comes as the answer and as news, in any order: with the first of them it is no longer on its way. */
  function* noteArrival(name: string, news: TradeMessage[]) {
    const userId = yield* select(selectUserId);
    const { messages = [] } = yield* threadOf(name);
    const known = new Set(messages.map(({ id }) => id));
    const own = news.filter(({ id, user_id }) => user_id === userId && !known.has(id));
    for (const message of own) {
      const { outgoing = [] } = yield* threadOf(name);
      const written = outgoing.find(one => !one.hasFailed && saysTheSame(one.message, message));
      if (written) yield* put(kind.sent(written.message));
    }
  }

  /** Hears of every new message until the returned function is called. */
  function* join(name: string) {
    function* hear({ channel: _, event, ...message }: SocketMessage<TradeMessage>) {
      yield* noteArrival(name, [message]);
      yield* put(kind.arrived(name, message));
    }
    const channel = `${yield* select(selectUserId)}:${kind.channelOf(name)}`;
    const leave = yield* subscribe({ channel, event: 'created', callback: hear });
    // What is known from an earlier visit may be old.
    const { messages, fetchLoading, fetchError } = yield* threadOf(name);
    if (messages && !fetchLoading && !fetchError) yield* fork(refresh, name);
    return leave;
  }

  return { load, refresh, send, join };
}

const saysTheSame = (written: Written, { content, attachment_full_url }: TradeMessage) =>
  'content' in written ? written.content === content : written.file_url === attachment_full_url;
