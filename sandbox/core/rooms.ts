import type { IncomingMessage } from 'node:http';
import type { Socket as NetSocket } from 'node:net';
import { Server, type Socket } from 'socket.io';
import type { Domains } from './domains';
import type { Files } from './files';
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
  /** Says goodbye and closes every connection, as before a restart. */
  sendAway(): void;
  close(): void;
}

/** Whose own a room is: it begins with the user's id, or tells how the linking of their bank accounts stands. */
function owner(room: string) {
  const [, id, bankClient] = /^(?:(\d+):|p2p-banking-client-(\d+)-status$)/.exec(room) ?? [];
  return id ?? bankClient;
}

/** No page listens to so many, twice over: each is joined in a language too. */
const MOST_ROOMS = 1000;
const LONGEST_NAME = 200;

const LANGUAGES: Language[] = ['en', 'vi'];
/** Those in a room who read this language. */
const speaking = (room: string, language: Language) => `${language} ${room}`;

export function openRooms(domains: Domains, users: Users, files: Files): Rooms {
  const [first, ...others] = domains.servers;
  let closedUntil = 0;
  const isFromUs = (origin?: string) => origin === undefined || domains.hasPage(origin);
  const io = new Server(first, {
    serveClient: false,
    // A line can die without a word. Somebody may be paying meanwhile: both ends notice within 15 seconds.
    pingInterval: 10_000,
    pingTimeout: 5_000,
    cors: { origin: (origin, answer) => answer(null, isFromUs(origin)), credentials: true },
    // Browsers keep no foreign page from opening a websocket, and send our cookies with it.
    allowRequest: (request, answer) =>
      answer(null, Date.now() >= closedUntil && domains.mayAnswer(request) && isFromUs(request.headers.origin)),
  });
  const lines = new Set<NetSocket>();
  /** With which keys a connection came into rooms of a user's own. */
  const keys = new WeakMap<Socket, Set<string>>();
  io.engine.on('connection', ({ request }: { request: IncomingMessage }) => {
    lines.add(request.socket);
    request.socket.once('close', () => lines.delete(request.socket));
  });
  for (const server of others) io.engine.attach(server, { path: io.path() });
  io.on('connection', (socket: Socket) => {
    const language = languageOf(socket.handshake);
    keys.set(socket, new Set());
    // Anybody can say anything here: what is no text is passed over.
    const letIn = (wish?: { room?: unknown; token?: unknown } | null) => {
      const { room, token } = wish ?? {};
      if (typeof room !== 'string' || room.length > LONGEST_NAME || socket.rooms.size > MOST_ROOMS) return false;
      const id = owner(room);
      if (id) {
        if (typeof token !== 'string' || users.ofRoomKey(token)?.id !== Number(id)) return false;
        keys.get(socket)?.add(token);
      }
      void socket.join([room, speaking(room, language)]);
      return true;
    };
    socket.on('subscribe', (wish?: Parameters<typeof letIn>[0], answer?: unknown) => {
      const isIn = letIn(wish);
      if (typeof answer === 'function') answer(isIn);
    });
    socket.on('unsubscribe', (room?: unknown) => {
      if (typeof room !== 'string') return;
      void socket.leave(room);
      void socket.leave(speaking(room, language));
    });
  });
  users.onEnd(key => {
    for (const socket of io.sockets.sockets.values()) if (keys.get(socket)?.has(key)) socket.conn.close();
  });

  return {
    send(channel, event, fields) {
      const id = owner(channel);
      const tell = (room: string, language?: Language) => {
        if (!io.sockets.adapter.rooms.has(room)) return; // nobody listens
        files.tell(JSON.stringify(fields), id === undefined ? undefined : Number(id));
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
    sendAway: () => void io.disconnectSockets(true),
    close: () => void io.close(),
  };
}
