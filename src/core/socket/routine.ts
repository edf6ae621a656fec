import { eventChannel } from 'redux-saga';
import { call, delay, fork, put, spawn, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { answersMayBeOld } from '@/core/http/changes';
import type { ActionOf } from '@/core/store';
import { currentAppState, listenAppState } from '@/platform/appState';
import { listenNetworkAccess } from '@/platform/network';
import { isInSight, listenSight } from '@/platform/sight';
import { isNativeApp } from '@/platform/target';
import { messagesMissed, socketMessageReceived, socketMessageStartListen } from './actions';
import { intoPool } from './intoPool';
import { isPrivate, type SocketMessage } from './records';
import { SocketCallbackRegistry } from './SocketCallbackRegistry';
import { tellShell } from './shell';
import { socketClient } from './socketClient';

export function* watchSocket() {
  // Features that started before this one may have subscribed already.
  for (const eventFullName of socketClient.unheardEvents()) yield* fork(listen, eventFullName);
  yield* takeEvery(socketMessageStartListen, onSocketMessageStartListen);
  yield* takeEvery(socketMessageReceived, routeStoreMessage);
  yield* takeEvery(returns(listenAppState, 'active'), catchUp);
  yield* takeLatest(sightChanges(), restWhileUnseen);
  yield* takeEvery(returns(listenNetworkAccess, true), catchUp);
}

function* onSocketMessageStartListen({ payload }: ActionOf<typeof socketMessageStartListen>) {
  yield* listen(payload.eventFullName);
}

function* listen(eventFullName: string) {
  const messages = yield* call(socketClient.listen, eventFullName);
  for (;;) {
    const message = yield* take(messages);
    try {
      yield* socketMessageHandler(eventFullName, message);
    } catch (error) {
      reportError(error, { eventFullName }); // one bad message must not stop a price for good
    }
  }
}

function* socketMessageHandler(eventFullName: string, message: SocketMessage) {
  const isForSubscribers = hear(eventFullName, message);
  tellShell(eventFullName, message);
  if (isForSubscribers && currentAppState() === 'active') yield* runCallbacks(eventFullName, message);
}

function* routeStoreMessage({ payload: { eventFullName, data } }: ActionOf<typeof socketMessageReceived>) {
  if (hear(eventFullName, data)) yield* runCallbacks(eventFullName, data);
}

/** Returns whether the message is also for its subscribers. */
function hear(eventFullName: string, message: SocketMessage) {
  if (isPrivate(message.channel)) answersMayBeOld();
  return intoPool(eventFullName, message);
}

function* runCallbacks(eventFullName: string, message: SocketMessage) {
  for (const callback of SocketCallbackRegistry.getCallbacks(eventFullName)?.values() ?? []) {
    if (callback) yield* spawn(callback, message);
  }
}

const sightChanges = () => eventChannel<'change'>(tell => listenSight(() => tell('change')));

/** In ms: whoever only looks something up in another tab is back sooner. */
const AWAY = 20_000;

function* restWhileUnseen() {
  if (!isInSight()) yield* delay(AWAY);
  const hasMissed = socketClient.rest(!isInSight());
  // The phone app catches up whenever it comes to the front.
  if (!hasMissed || isNativeApp) return;
  yield* call(socketClient.joined);
  yield* loadAnew();
}

function* loadAnew() {
  answersMayBeOld();
  yield* put(messagesMissed());
}

/** Speaks each time something is good again: the phone app in front, or the network there. */
const returns = <State>(listen: (handler: (state: State) => void) => () => void, good: State) =>
  eventChannel<'back'>(tell => {
    let wasAway = false;
    return listen(state => {
      if (state === good && wasAway) tell('back');
      wasAway = state !== good;
    });
  });

/**
 * What came while the app was away reached nobody: a buyer back from the bank's app must not see an old trade. What was
 * asked for without a network failed, also when the gap was too short for the connection to break.
 */
function* catchUp() {
  socketClient.wakeUp();
  yield* loadAnew();
}
