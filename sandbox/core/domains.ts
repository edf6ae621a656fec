import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { FastifyInstance, FastifyRequest } from 'fastify';

/** Where the exchange answers. It has two domains, as in life: when one is blocked, the app goes on with the other. */
export interface Domains {
  /** Whether a request names this machine and the port it came to: pages, mails and pictures take their addresses from it. */
  isOurs(request: IncomingMessage): boolean;
  /** Whether pages of this address are the exchange's own. */
  hasPage(origin: string): boolean;
  /** The addresses of both, under the name by which the asking browser knows this machine. */
  addresses(request: FastifyRequest): string[];
  /** Blocks the API of one domain, the first being 1. Its pages are still served, as if from a browser's cache. */
  block(domain: number): void;
  unblockAll(): void;
  mayAnswer(request: IncomingMessage): boolean;
  /** The servers behind both, for whatever else listens to them. */
  servers: Server[];
  /** Opens both on this machine alone; port 0 takes any that is free. Gives the first one's port. */
  open(port: number): Promise<number>;
  close(): void;
}

const portOf = (server: Server) => (server.address() as AddressInfo | null)?.port;

/** What this machine calls itself; an Android emulator has its own word for it. */
const NAMES = ['localhost', '127.0.0.1', '10.0.2.2'];

/** A browser says what it asks for: the parts of a page, or something for a script that already runs. */
const isForPage = ({ headers, url = '' }: IncomingMessage) =>
  !['empty', 'websocket', undefined].includes(headers['sec-fetch-dest'] as string | undefined) &&
  !/[?&]MOBILE_PLATFORM=/.test(url); // the older phone app loads the website anew each time

export function makeDomains(api: FastifyInstance): Domains {
  const second = createServer((request, response) => api.routing(request, response));
  const servers = [api.server, second];
  const blocked = new Set<Server>();
  /** Servers of this machine that send the website's pages and pass all else on to us. */
  const websites = new Set<string>();
  const listen = (port: number) =>
    new Promise<void>((resolve, reject) => {
      second.once('error', reject);
      second.listen(port, '127.0.0.1', resolve);
    });

  return {
    servers,
    isOurs({ headers, socket }) {
      // Nothing may follow the port: "localhost:80:x@evil.example" leads to that one.
      const read = (host = '') => /^([^:]+)(?::(\d+))?$/.exec(host) ?? [];
      const [, name = '', port = '80'] = read(headers.host);
      // What the exchange asks itself came to no port.
      if (!NAMES.includes(name) || ![undefined, Number(port)].includes(socket.localPort)) return false;

      // No page can send this header to us without asking first, and it is told no.
      const { 'x-forwarded-host': website, 'x-forwarded-proto': protocol = 'http' } = headers;
      if (website === undefined) return true;
      const isHere = NAMES.includes(read(String(website))[1] ?? '');
      if (isHere) websites.add(`${protocol}://${website}`);
      return isHere;
    },
    hasPage: origin =>
      websites.has(origin) || servers.some(server => NAMES.some(name => origin === `http://${name}:${portOf(server)}`)),
    addresses({ protocol, host, hostname }) {
      const own = servers.map(server => `${protocol}://${hostname}:${portOf(server)}`);
      const asked = `${protocol}://${host}`;
      return websites.has(asked) ? [asked, ...own.slice(1)] : own;
    },
    block: domain => void blocked.add(domain === 1 ? api.server : second),
    unblockAll: () => blocked.clear(),
    mayAnswer: request =>
      isForPage(request) ||
      !!request.url?.startsWith('/sandbox') ||
      ![...blocked].some(server => portOf(server) === request.socket.localPort),
    async open(port) {
      await api.listen({ port, host: '127.0.0.1' });
      // Always the same neighbour where it is free: browsers remember the domain that worked.
      await listen(port === 0 ? 0 : port + 1000).catch(() => listen(0));
      return portOf(api.server) as number;
    },
    close: () => void second.close(),
  };
}
