import { connect } from 'node:net';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { BuildSettings } from '@/platform/settingsRecord';
import { isApiPath } from '../../site/apiPaths';
import { pageHeaders } from '../../site/pageHeaders';
import { withSettings } from '../../site/site';

/**
 * Passes pages through from the development server at `address`, which makes them anew as their source changes. To the
 * browser it is all one server, so cookies and addresses are those of the finished website.
 */
export function passPages(
  api: FastifyInstance,
  address: string,
  settings: (request: FastifyRequest) => Partial<BuildSettings>,
) {
  const { hostname, port, host } = new URL(address);

  api.setNotFoundHandler(async (request, reply) => {
    if (isApiPath(request.url)) return reply.code(404).send({ message: `Nothing answers ${request.url}` });
    const answer = await fetch(address + request.url, {
      method: request.method,
      headers: { accept: request.headers.accept ?? '*/*', 'content-type': 'application/json' },
      body: request.body ? JSON.stringify(request.body) : undefined,
    });
    const type = answer.headers.get('content-type') ?? 'application/octet-stream';
    reply.code(answer.status).type(type);
    if (type.startsWith('text/html')) {
      const written = settings(request);
      // The development server's own scripts change with every page, so all are let in.
      const { 'content-security-policy': _, ...headers } = pageHeaders({
        path: request.url,
        settings: written,
        scripts: [],
      });
      return reply.headers(headers).send(withSettings(await answer.text(), written));
    }
    return reply.send(Buffer.from(await answer.arrayBuffer()));
  });

  // The line on which the development server tells the page what changed.
  api.server.on('upgrade', (request, socket, head) => {
    if (request.url?.startsWith('/socket.io/')) return;
    const headers = { ...request.headers, host, origin: address };
    const server = connect(Number(port), hostname, () => {
      server.write(`GET ${request.url} HTTP/1.1\r\n`);
      for (const [name, value] of Object.entries(headers)) server.write(`${name}: ${value}\r\n`);
      server.write('\r\n');
      server.write(head);
      server.pipe(socket).pipe(server);
    });
    server.on('error', () => socket.destroy());
    socket.on('error', () => server.destroy());
  });
}
