import type { IncomingMessage } from 'node:http';
import type { Socket as NetSocket } from 'node:net';
import { Server, type Socket } from 'socket.io';
import type { Domains } from './domains';
import { type Language, languageOf, recordInLanguage } from './languages';
import type { Users } from './users';

/** The socket service: rooms that browsers and phones join, and the messages sent to them. */
export interface Rooms {
  /** Sends `{channel, event, ...fields}` to everyone in the channel's room. */
  send(channel: string, event: string, fields: object): void;
  /** Somebody listens there right now, as the page of a trade does. */
  isHeard(channel: string): boolean;
  /** Cuts every connection without a word, as a bad line does; while `seconds` last, none is accepted. */
  disconnect(seconds: number): void;
  /** Cuts the connections of whoever listens to this user's own rooms. */
  cutOff(userId: number): void;
  /** Says goodbye and closes every connection, as before a restart. */
  sendAway(): void;
  close(): void;
}

/** Whose own a room is: it begins with the user's id, or tells how the linking of their bank accounts stands. */
function owner(room: string) {
  const [, id, bankClient] = /^(?:(\d+):|(?:mesh|p2p)-banking-client-(\d+)-status$)/.exec(room) ?? [];
  return id ?? bankClient;
}

const LANGUAGES: Language[] = ['en', 'vi'];
/** Those in a room who read this language. */
const speaking = (room: string, language: Language) => `${language} ${room}`;

export function openRooms(domains: Domains, users: Users): Rooms {
  const [first, ...others] = domains.servers;
  let closedUntil = 0;
  const io = new Server(first, {
    serveClient: false,
    // A line can die without a word. Somebody may be paying meanwhile: both ends notice within 15 seconds.
    pingInterval: 10_000,
    pingTimeout: 5_000,
    cors: { origin: true, credentials: true },
    allowRequest: (request, answer) => answer(null, Date.now() >= closedUntil && domains.mayAnswer(request)),
  });
  const lines = new Set<NetSocket>();
  io.engine.on('connection', ({ request }: { request: IncomingMessage }) => {
    lines.add(request.socket);
    request.socket.once('close', () => lines.delete(request.socket));
  });
  for (const server of others) io.engine.attach(server, { path: io.path() });
  io.on('connection', (socket: Socket) => {
    const language = languageOf(socket.handshake);
    socket.on('subscribe', ({ room, token }: { room: string; token?: string }) => {
      const id = owner(String(room));
      const mayEnter = !id || (!!token && users.byId(Number(id))?.record.socket_token === token);
      if (mayEnter) void socket.join([String(room), speaking(String(room), language)]);
    });
    socket.on('unsubscribe', (room: string) => {
      void socket.leave(String(room));
      void socket.leave(speaking(String(room), language));
    });
  });

  return {
    send(channel, event, fields) {
      const id = owner(channel);
      const tell = (room: string, language?: Language) => {
        if (!io.sockets.adapter.rooms.has(room)) return; // nobody listens
        io.to(room).emit(`socket:${channel}:${event}`, { channel, event, ...recordInLanguage(fields, language) });
      };
      if (id) tell(channel, users.byId(Number(id))?.language);
      else for (const language of LANGUAGES) tell(speaking(channel, language), language);
    },
    isHeard: channel => io.sockets.adapter.rooms.has(channel),
    disconnect(seconds) {
      closedUntil = Date.now() + seconds * 1000;
      for (const line of lines) line.destroy();
    },
    cutOff(userId) {
      for (const { rooms, conn } of io.sockets.sockets.values())
        if ([...rooms].some(room => owner(room) === String(userId))) conn.close();
    },
    sendAway: () => void io.disconnectSockets(true),
    close: () => void io.close(),
  };
}
