import type { FastifyRequest } from 'fastify';

type Kept = 'session' | 'browser';

/** Served by https, the name itself keeps other hosts of the same site from setting one for us. */
const nameFor = ({ protocol }: Pick<FastifyRequest, 'protocol'>, kept: Kept) =>
  protocol === 'https' ? `__Host-${kept}` : kept;

export function readCookie(request: FastifyRequest, kept: Kept): string | undefined {
  const start = `${nameFor(request, kept)}=`;
  const cookies = request.headers.cookie?.split(/;\s*/) ?? [];
  return cookies.find(one => one.startsWith(start))?.slice(start.length) || undefined;
}

/** Out of reach of scripts, and never sent along by a form or a script of another site. */
export const writeCookie = (request: Pick<FastifyRequest, 'protocol'>, kept: Kept, value: string, seconds: number) =>
  [
    `${nameFor(request, kept)}=${value}`,
    'Path=/',
    'HttpOnly',
    'SameSite=Lax',
    `Max-Age=${seconds}`,
    ...(request.protocol === 'https' ? ['Secure'] : []),
  ].join('; ');
