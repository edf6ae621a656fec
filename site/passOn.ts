import { request as askHttp, Agent as HttpAgent, type IncomingMessage, type ServerResponse } from 'node:http';
import { request as askHttps, Agent as HttpsAgent } from 'node:https';
import type { Duplex } from 'node:stream';
import { pipeline } from 'node:stream';

/** They belong to one line each. */
const OWN_TO_A_LINE = ['connection', 'keep-alive', 'proxy-connection', 'te', 'trailer', 'transfer-encoding', 'upgrade'];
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

const without = (headers: IncomingMessage['headers'], names: string[]) =>
  Object.fromEntries(Object.entries(headers).filter(([name]) => !names.includes(name)));

/**
 * Passes requests on to the exchange's servers, and their answers back: unread, unkept, each to who asked. A broken line
 * there breaks the line here, as if nobody stood between; after that the app asks what became of its command.
 */
export function passOnTo(api: string, told: () => Record<string, string>) {
  const { protocol, host } = new URL(api);
  const ask = (request: IncomingMessage, more: Record<string, string> = {}) => {
    const { 'x-forwarded-for': before, ...headers } = without(request.headers, [...OWN_TO_A_LINE, ...OWN_TO_US]);
    const visitor = [before, request.socket.remoteAddress].filter(Boolean).join(', ');
    const send = protocol === 'https:' ? askHttps : askHttp;
    return send(api, {
      path: request.url, // never a part of the server's name, however it begins
      method: request.method,
      agent: isQuestion(request) && agents[protocol as keyof typeof agents],
      headers: { ...headers, host, 'x-forwarded-for': visitor, ...told(), ...more },
    });
  };

  return {
    request(request: IncomingMessage, response: ServerResponse): void {
      const asked = ask(request);
      asked.setTimeout(SILENCE, () => asked.destroy());
      asked.on('response', answer => {
        response.writeHead(answer.statusCode ?? 502, without(answer.headers, OWN_TO_A_LINE));
        pipeline(answer, response, () => {});
      });
      asked.on('error', () => {
        const wasClosed = asked.reusedSocket && !response.headersSent && !response.destroyed;
        if (wasClosed) this.request(request, response);
        else response.destroy();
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
