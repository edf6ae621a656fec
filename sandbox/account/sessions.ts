import type { FastifyReply, FastifyRequest } from 'fastify';
import { readCookie, writeCookie } from '../core/cookies';
import type { Sandbox } from '../core/sandbox';
import { secretCode } from '../core/secrets';
import type { SandboxUser } from '../core/users';

const DAY = 24 * 60 * 60;
const MONTH = 30 * DAY;
const YEAR = 365 * DAY;

/** Each browser and app has a name, whoever is logged in there: what one of them asked for is not another one's. */
export const browserOf = (request: FastifyRequest) => readCookie(request, 'browser');
export function nameBrowser(request: FastifyRequest, reply: FastifyReply) {
  const name = browserOf(request) ?? secretCode(32);
  reply.header('set-cookie', writeCookie(request, 'browser', name, YEAR));
  return name;
}

/** Opens a session for this browser; the one that it had before ends. */
export function openSession({ users }: Sandbox, user: SandboxUser, request: FastifyRequest, reply: FastifyReply) {
  nameBrowser(request, reply);
  if (request.session) users.signOut(request.session);
  request.session = users.signIn(user);
  request.user = user;
  reply.header('set-cookie', writeCookie(request, 'session', request.session, MONTH));
}

/** Who sends no session keeps the one that they have: browsers leave it out of what another site sends. */
export function endSession({ users }: Sandbox, request: FastifyRequest, reply: FastifyReply) {
  if (!request.session) return;
  users.signOut(request.session);
  reply.header('set-cookie', writeCookie(request, 'session', '', 0));
}
