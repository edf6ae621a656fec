import type { Socket } from 'socket.io-client';
import { SERVER_ENV, WEBSOCKET_HOST } from '@/core/env/globals';
import { untilThere } from '@/core/load/untilThere';
import { setMarketSilent } from '@/core/market/staleness';
import { inQuietMoment } from '@/platform/quietMoment';
import type { SocketMessage } from './records';

export const DEFAULT_RECONNECT_TIMEOUT = 10000;
export const DEFAULT_CHECK_STATUS_TIMEOUT = 30000;

let nextCheck: ReturnType<typeof setTimeout> | undefined;

/**
 * Opens a connection that is down, and looks again later. After a break of the line the socket client tries by itself:
 * a second try beside its own would make it wait for ever. It gives up only when the service closed the connection on
 * purpose, as it does before a restart.
 */
export function socketCheckStatusAndRetry(
  connection?: Pick<Socket, 'connected' | 'active' | 'connect'>,
  delay = DEFAULT_RECONNECT_TIMEOUT,
) {
  if (!connection) return;
  clearTimeout(nextCheck);
  if (!connection.connected && !connection.active) connection.connect();
  nextCheck = setTimeout(() => {
    const wait = connection.connected ? DEFAULT_CHECK_STATUS_TIMEOUT : DEFAULT_RECONNECT_TIMEOUT;
    socketCheckStatusAndRetry(connection, wait);
  }, delay);
}

/**
 * On a slow line, the code of the socket client would hold up the first screen, and on a slow phone whoever scrolls
 * through it or types.
 */
export const afterFirstScreen = (start: () => void) => setTimeout(() => inQuietMoment(start), 2000);

interface Handlers {
  /** Each time the connection stands, after every break too: the service has forgotten who was in which room. */
  onConnect(): void;
  onMessage(eventFullName: string, message: SocketMessage): void;
}

/** Opens the one connection of the app run and keeps it up. */
export async function openConnection({ onConnect, onMessage }: Handlers): Promise<Socket> {
  setMarketSilent(true); // until it stands: on some lines not even the code for it arrives
  const { io } = await untilThere(() => import('socket.io-client'));
  const socket = io(WEBSOCKET_HOST, {
    transports: ['websocket', 'polling'],
    tryAllTransports: true,
    query: { locale: SERVER_ENV.locale },
  });
  socket.on('connect', () => {
    setMarketSilent(false);
    onConnect();
  });
  socket.on('disconnect', () => {
    setMarketSilent(true);
    socketCheckStatusAndRetry(socket);
  });
  socket.onAny(onMessage);
  socketCheckStatusAndRetry(socket);
  return socket;
}
