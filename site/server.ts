import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { isAnsweredByApi } from './apiPaths';
import { forwarded, openExchange, type Place } from './exchange';
import { passOnTo } from './passOn';
import { NoAnswer } from './records';
import { type Habits, openSite, PATIENCE } from './site';
import { within } from './within';

interface Options extends Place, Habits {
  /** Port 0 takes any that is free. */
  port: number;
  /** The folder of the built website. */
  pages: string;
}

/** Films of half an hour go up over a slow line; whoever begins a request has to say what it is within a minute. */
const LONGEST_REQUEST = 30 * 60_000;

/** A proxy in front keeps its lines open for a minute. Were we the first to close one, a command might just set out on it. */
const IDLE = 75_000;

const LOCAL = /^(localhost|127\.\d+\.\d+\.\d+|\[::1\])$/;

/** Opens the website before the exchange's servers: pages are made here, everything else is passed on to them. */
export async function openServer({ port: wanted, pages, api: at, settings, partners, ...options }: Options) {
  const server = createServer({ requestTimeout: LONGEST_REQUEST, keepAliveTimeout: IDLE });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject);
    server.listen(wanted, resolve);
  });
  const { port } = server.address() as AddressInfo;
  // Tried out on one machine, the website has no other address.
  const address = options.address ?? (LOCAL.test(new URL(at).hostname) ? `http://localhost:${port}` : undefined);

  const exchange = openExchange({ api: at, address, settings, partners });
  // Where its servers answer browsers stands in the headers of every page.
  const known = exchange.meet();
  const soonKnown = within(options.patience ?? PATIENCE, known); // counts from now: pages wait for their figures, too
  const answer = openSite(pages, options);
  const api = passOnTo(at, () => forwarded(exchange.now().address));
  const lines = new Set<Duplex>();

  async function respond(request: IncomingMessage, response: ServerResponse) {
    const { url = '/', method, headers } = request;
    // Whole addresses are for proxies. Servers behind us would take the host in one for the website's name.
    if (!url.startsWith('/')) return void response.writeHead(400).end();
    const path = url.split('?')[0] ?? '';
    if (path === '/health') return void response.end('ok');
    const isOurs = ['GET', 'HEAD'].includes(method ?? '') && !isAnsweredByApi(path);
    if (!isOurs) return api.request(request, response);
    // A script that asks for the front page looks for an address where the exchange answers (`getReachableDomain`).
    const isLook = path === '/' && headers['sec-fetch-dest'] === 'empty';
    if (isLook && !(await exchange.answers())) return void response.destroy();
    await soonKnown;
    const page = await answer({ url, headers }, exchange.now());
    if (!page) return api.request(request, response);
    response.writeHead(page.status, page.body ? { ...page.headers, 'content-length': page.body.length } : page.headers);
    response.end(method === 'HEAD' ? undefined : page.body);
  }

  let isClosing = false;
  server.on('request', (request, response) => {
    response.on('close', () => {
      if (isClosing) setImmediate(() => server.closeIdleConnections());
    });
    respond(request, response).catch(error => {
      const isAway = error instanceof NoAnswer; // search engines come back for what only the exchange knows
      if (!isAway) console.error(error);
      if (response.headersSent) response.destroy();
      else response.writeHead(isAway ? 503 : 500).end();
    });
  });
  server.on('upgrade', (request, socket, first) => {
    const { url, method, headers } = request;
    const isForNews = method === 'GET' && url?.startsWith('/') && headers.upgrade?.toLowerCase() === 'websocket';
    if (!isForNews) return void socket.end('HTTP/1.1 400 Bad Request\r\nConnection: close\r\n\r\n');
    lines.add(socket);
    socket.on('close', () => lines.delete(socket));
    api.line(request, socket, first);
  });

  await known;
  return {
    port,
    /** Takes nobody new, and resolves when what was under way is answered. Live lines open again elsewhere. */
    close: () =>
      new Promise<void>(resolve => {
        isClosing = true;
        server.close(() => resolve());
        server.closeIdleConnections();
        for (const line of lines) line.destroy();
      }),
  };
}
