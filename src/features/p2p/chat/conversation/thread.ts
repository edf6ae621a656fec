import type { TradeMessage, Written } from '../../trade-room/records';

/** Something the reader wrote that is not part of the chat yet. */
export interface OutgoingMessage<Own extends Written = Written> {
  message: Own;
  /** It was not sent, and waits to be sent again. */
  hasFailed: boolean;
}

/** What two people write to each other, as far as the app knows it. */
export interface Thread<Own extends Written = Written> {
  fetchLoading?: boolean;
  fetchError?: string | null;
  sending?: boolean;
  messages?: TradeMessage[];
  outgoing?: OutgoingMessage<Own>[];
}

/** What happens to one chat leaves the others as they are. */
export const changeThread = <OwnThread extends Thread>(
  threads: Record<string, OwnThread | undefined>,
  name: string | number,
  next: (thread: OwnThread) => NoInfer<Partial<OwnThread>>,
) => {
  const thread = threads[name] ?? ({} as OwnThread);
  return { ...threads, [name]: { ...thread, ...next(thread) } };
};

const without = <Own extends Written>({ outgoing = [] }: Thread<Own>, message: Own) =>
  outgoing.filter(one => one.message !== message);

// What each event changes in a thread.

export const loading = (): Thread<never> => ({ fetchLoading: true, fetchError: null, messages: [] });
export const loaded = (messages: TradeMessage[]): Thread<never> => ({
  fetchLoading: false,
  fetchError: null,
  messages,
});
export const notLoaded = (fetchError?: string): Thread<never> => ({ fetchLoading: false, fetchError, messages: [] });

export const underWay = <Own extends Written>(thread: Thread<Own>, message: Own): Thread<Own> => ({
  sending: true,
  outgoing: [...without(thread, message), { message, hasFailed: false }],
});
export const sent = <Own extends Written>(thread: Thread<Own>, message: Own): Thread<Own> => ({
  outgoing: without(thread, message),
});
export const notSent = <Own extends Written>(thread: Thread<Own>, message: Own): Thread<Own> => ({
  sending: false,
  outgoing: [...without(thread, message), { message, hasFailed: true }],
});

/** A message that was sent comes as the answer and as news. */
export const arrived = ({ messages = [] }: Thread, message: TradeMessage): Thread<never> => ({
  sending: false,
  messages:
    message.id !== undefined && messages.some(({ id }) => id === message.id) ? messages : [...messages, message],
});
