import { buffers, END, type EventChannel, eventChannel } from 'redux-saga';
import type { Socket } from 'socket.io-client';
import { reportError } from '@/core/analytics';
import { answersMayBeOld } from '@/core/http/changes';
import type { CurrentUserRecord } from '@/core/session/records';
import { selectWebsocketToken } from '@/core/session/selectors';
import { dispatchAction, getState } from '@/core/store';
import { firstConnected, messagesMissed } from './actions';
import { afterFirstScreen, openConnection, socketCheckStatusAndRetry } from './connection';
import { calculateEventFullName, isPrivate, type SocketMessage } from './records';

/** How many subscriptions each room and each event name has; one that has none left is not in the map. */
const roomCounts = new Map<string, number>();
const eventCounts = new Map<string, number>();
const listeners = new Map<string, (message: SocketMessage | END) => void>();

let socket: Socket | undefined;
let opening: Promise<void> | undefined;
let isPlanned = false;
/** The token with which the rooms were joined last. */
let joinedAs: string | undefined;
let wasConnected = false;
/** When somebody began to wait for the first connection. What was loaded so long before it is old by then. */
let openedAt = 0;
const LATE = 1500;

/** Nobody looks at the app: it leaves all rooms but the one that calls its user back. */
let isResting = false;
const callsBack = (room: string) => /^\d+:user_notifications_/.test(room);

/** In ms: a service that doesn't say that the app is in a room is believed to have let it in by then. */
const ANSWER = 2000;
/** Until the service has answered for every room that was asked for. */
let joining: Promise<unknown> = Promise.resolve();

const join = (room: string) => {
  if (!socket || (isResting && !callsBack(room))) return;
  const answer = socket.timeout(ANSWER).emitWithAck('subscribe', { room, token: joinedAs });
  const isOver = answer.catch(() => {});
  joining = joining.then(() => isOver);
};

async function joinRooms() {
  joinedAs = selectWebsocketToken(getState());
  for (const room of roomCounts.keys()) join(room);
  const catchUp = wasConnected || Date.now() - openedAt > LATE ? messagesMissed : firstConnected;
  wasConnected = true;
  // What is asked for sooner could change before the first message comes.
  await joining;
  answersMayBeOld();
  dispatchAction(catchUp());
}

/** Opens the connection, once. What belongs to the user does not wait; prices may. */
function openFor(room: string) {
  if (isPrivate(room)) return open();
  if (opening || isPlanned) return;
  isPlanned = true;
  afterFirstScreen(open);
}

function open() {
  if (opening) return;
  isPlanned = false;
  openedAt = Date.now();
  const onMessage = (eventFullName: string, message: SocketMessage) => listeners.get(eventFullName)?.(message);
  opening = openConnection({ onConnect: joinRooms, onMessage }).then(
    opened => {
      socket = opened;
    },
    error => {
      opening = undefined; // the transport did not load: the next subscription tries again
      reportError(error);
    },
  );
}

function countDown(counts: Map<string, number>, name: string) {
  const count = counts.get(name);
  if (!count) return false;
  if (count > 1) counts.set(name, count - 1);
  else counts.delete(name);
  return count === 1;
}

/** The app's one link to the socket service: a room is joined once, however many subscribe to it. */
export const socketClient = {
  /** Whether this is the first subscription to the event, so that somebody has to start to listen. */
  subscribe(room: string, event: string) {
    const eventFullName = calculateEventFullName(room, event);
    const inRoom = (roomCounts.get(room) ?? 0) + 1;
    const toEvent = (eventCounts.get(eventFullName) ?? 0) + 1;
    roomCounts.set(room, inRoom);
    eventCounts.set(eventFullName, toEvent);
    openFor(room);
    // While there is no connection, the room waits with the others for the next one.
    if (inRoom === 1 && socket?.connected) {
      joinedAs = selectWebsocketToken(getState());
      join(room);
    }
    return toEvent === 1;
  },

  unsubscribe(room: string, event: string) {
    const eventFullName = calculateEventFullName(room, event);
    if (countDown(roomCounts, room) && socket?.connected) socket.emit('unsubscribe', room);
    if (countDown(eventCounts, eventFullName)) listeners.get(eventFullName)?.(END);
  },

  /** The messages of one event, from now on until its last subscription is released. */
  listen: (eventFullName: string): EventChannel<SocketMessage> =>
    eventChannel(emit => {
      listeners.set(eventFullName, emit);
      return () => listeners.delete(eventFullName);
    }, buffers.expanding()),

  /** The events that have subscriptions and nobody who listens. */
  unheardEvents: () => [...eventCounts.keys()].filter(eventFullName => !listeners.has(eventFullName)),

  /** Makes the service know the user who signed in, or forget the one who signed out. */
  reconnect(user?: CurrentUserRecord) {
    if (!socket?.connected || joinedAs === user?.socket_token) return; // the next connection asks who is signed in
    socket.disconnect().connect();
  },

  /**
   * What nobody sees costs battery and data, and each message about a balance a request besides. Says whether messages
   * were missed, now that somebody looks again.
   */
  rest(next: boolean) {
    if (next === isResting) return false;
    isResting = next;
    if (!socket?.connected) return false; // the next connection says so itself
    for (const room of roomCounts.keys()) {
      if (callsBack(room)) continue;
      if (isResting) socket.emit('unsubscribe', room);
      else join(room);
    }
    return !isResting;
  },

  /** Resolves when the messages of all rooms come; at once where there is no connection, which speaks up itself later. */
  joined: () => joining,

  /** Whether messages come. A line that breaks without a word is found out within seconds: its heartbeat is missing. */
  isLive: () => socket?.connected ?? false,

  /** Opens the connection again at once when it broke while the app slept. */
  wakeUp: () => socketCheckStatusAndRetry(socket),
};
