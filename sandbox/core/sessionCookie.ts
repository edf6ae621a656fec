import type { FastifyRequest } from 'fastify';

/** Served by https, the name itself keeps other hosts of the same site from setting one for us. */
const nameFor = ({ protocol }: Pick<FastifyRequest, 'protocol'>) =>
  protocol === 'https' ? '__Host-session' : 'session';

export const readSession = (request: FastifyRequest): string | undefined => {
  const start = `${nameFor(request)}=`;
  const cookies = request.headers.cookie?.split(/;\s*/) ?? [];
  return cookies.find(one => one.startsWith(start))?.slice(start.length) || undefined;
};

/** Out of reach of scripts, and never sent along by a form or a script of another site. */
export const writeSession = (request: Pick<FastifyRequest, 'protocol'>, value: string, seconds: number) =>
  [
    `${nameFor(request)}=${value}`,
    'Path=/',
    'HttpOnly',
    'SameSite=Lax',
    `Max-Age=${seconds}`,
    ...(request.protocol === 'https' ? ['Secure'] : []),
  ].join('; ');
