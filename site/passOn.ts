import { request as askHttp, Agent as HttpAgent, type IncomingMessage, type ServerResponse } from 'node:http';
import { request as askHttps, Agent as HttpsAgent } from 'node:https';
import type { Duplex } from 'node:stream';
import { pipeline } from 'node:stream';
import { guardsOf } from './pageHeaders';

/** They belong to one line each. */
const OWN_TO_A_LINE = [
  'connection',
  'expect',
  'keep-alive',
  'proxy-connection',
  'te',
  'trailer',
  'transfer-encoding',
  'upgrade',
];
/** What only we may say. */
const OWN_TO_US = ['forwarded', 'x-forwarded-host', 'x-forwarded-proto', 'x-forwarded-port', 'x-for-page'];
/** A film takes its time on a slow line, but something always moves. */
const SILENCE = 120_000;

/**
 * Questions share lines. A command has its own: a shared one may be closed at the other end just when it sets out, and
 * commands are never sent twice.
 */
const agents = { 'http:': new HttpAgent({ keepAlive: true }), 'https:': new HttpsAgent({ keepAlive: true }) };

const isQuestion = ({ method = '' }: IncomingMessage) => ['GET', 'HEAD'].includes(method);

/**
 * What follows a head is told as it is sent: nothing after a question, whatever it announced. Else the next question on a
 * shared line, somebody else's, would be taken for the rest of this one.
 */
function framing(request: IncomingMessage): Record<string, string> {
  const { 'content-length': length, 'transfer-encoding': parts } = request.headers;
  if (isQuestion(request)) return {};
  return parts ? { 'transfer-encoding': 'chunked' } : { 'content-length': length ?? '0' };
}

const without = (headers: IncomingMessage['headers'], names: string[]) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !names.includes(name)));

/**
 * Passes requests on to the exchange's servers, and their answers back: unread, unkept, each to who asked. A line that
 * breaks there after a question breaks here too, as if nobody stood between, and the app looks for another one. After a
 * command it is told instead, because browsers send again by themselves what got no answer at all; the app asks what
 * became of it.
 */
export function passOnTo(api: string, told: () => Record<string, string>) {
  const { protocol, host } = new URL(api);
  const ask = (request: IncomingMessage, more: Record<string, string> = {}) => {
    const { 'x-forwarded-for': before, ...headers } = without(request.headers, [
      ...OWN_TO_A_LINE,
      ...OWN_TO_US,
      'content-length',
    ]);
    const visitor = [before, request.socket.remoteAddress].filter(Boolean).join(', ');
    const send = protocol === 'https:' ? askHttps : askHttp;
    return send(api, {
      path: request.url, // never a part of the server's name, however it begins
      method: request.method,
      agent: isQuestion(request) && agents[protocol as keyof typeof agents],
      headers: { ...headers, ...framing(request), host, 'x-forwarded-for': visitor, ...told(), ...more },
    });
  };

  return {
    request(request: IncomingMessage, response: ServerResponse): void {
      const asked = ask(request);
      const fail = () => {
        if (response.writableEnded) return;
        if (response.headersSent || isQuestion(request)) response.destroy();
        else response.writeHead(502).end();
      };
      asked.setTimeout(SILENCE, () => asked.destroy(new Error('Silence')));
      asked.on('response', answer => {
        try {
          const isPage = answer.headers['content-type']?.startsWith('text/html');
          const guards = isPage ? guardsOf(request.url ?? '') : {};
          response.writeHead(answer.statusCode ?? 502, { ...guards, ...without(answer.headers, OWN_TO_A_LINE) });
        } catch {
          asked.destroy(); // no answer that anybody could read
          return fail();
        }
        if (!isQuestion(request)) response.flushHeaders();
        pipeline(answer, response, () => {});
      });
      asked.on('error', ({ code }: NodeJS.ErrnoException) => {
        const wasClosed = asked.reusedSocket && (code === 'ECONNRESET' || code === 'EPIPE');
        if (wasClosed && !response.headersSent && !response.destroyed) this.request(request, response);
        else fail();
      });
      response.on('close', () => {
        if (!response.writableFinished) asked.destroy();
      });
      if (isQuestion(request)) asked.end();
      else request.pipe(asked);
    },

    /** A line that stays open, for live news. */
    line(request: IncomingMessage, socket: Duplex, first: Buffer) {
      const asked = ask(request, { connection: 'Upgrade', upgrade: request.headers.upgrade ?? '' });
      socket.on('error', () => asked.destroy());
      socket.on('close', () => asked.destroy());
      asked.on('error', () => socket.destroy());
      asked.on('response', () => socket.destroy()); // refused
      asked.on('upgrade', (answer, other, early) => {
        const lines = answer.rawHeaders.flatMap((name, at) => (at % 2 ? [] : `${name}: ${answer.rawHeaders[at + 1]}`));
        socket.write(['HTTP/1.1 101 Switching Protocols', ...lines, '', ''].join('\r\n'));
        socket.write(early);
        other.write(first);
        pipeline(socket, other, socket, () => {});
      });
      asked.end();
    },
  };
}
