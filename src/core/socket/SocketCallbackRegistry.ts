import type { SocketMessage } from './records';

/** What a subscriber runs for each message: a routine, or a plain function. */
type SocketCallback = (message: SocketMessage) => unknown;

interface Registration {
  eventFullName: string;
  /** Absent for the market channels, whose messages only go into the pool. */
  callback?: SocketCallback;
}

const registrations = new Map<string, Map<string, SocketCallback | undefined>>();
let lastUid = 0;

/** Who wants which messages, in the order in which they asked. */
export const SocketCallbackRegistry = {
  add({ eventFullName, callback }: Registration) {
    lastUid += 1;
    const uid = String(lastUid);
    const callbacks = registrations.get(eventFullName) ?? new Map<string, SocketCallback | undefined>();
    registrations.set(eventFullName, callbacks.set(uid, callback));
    return uid;
  },
  remove: ({ eventFullName, uid }: { eventFullName: string; uid: string }) =>
    void registrations.get(eventFullName)?.delete(uid),
  getCallbacks: (eventFullName: string) => registrations.get(eventFullName),
  hasCallback: ({ eventFullName, callbackUid }: { eventFullName: string; callbackUid: string }) =>
    registrations.get(eventFullName)?.has(callbackUid) ?? false,
};
