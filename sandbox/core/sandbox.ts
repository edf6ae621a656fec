import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Clock } from './clock';
import type { Domains } from './domains';
import type { Files } from './files';
import { said } from './languages';
import type { Ledger } from './ledger';
import type { Notices } from './notices';
import type { Operator } from './operator';
import type { Random } from './random';
import type { Rooms } from './rooms';
import type { SandboxUser, Users } from './users';

/**
 * What every feature of the sandbox works with. Anything else belongs to a feature, which hands it out as a `service`:
 * `offerBook(sandbox)`.
 */
export interface Sandbox {
  options: SandboxOptions;
  clock: Clock;
  random: Random;
  ledger: Ledger;
  users: Users;
  rooms: Rooms;
  notices: Notices;
  operator: Operator;
  domains: Domains;
  files: Files;
  /** What features write into each page beside the build settings, by the name of the setting. */
  pageSettings: Record<string, (request: FastifyRequest) => unknown>;
  /** Where the feature's requests are answered. */
  api: FastifyInstance;
}

export interface SandboxOptions {
  port: number;
  seed: number;
  /** When the sandbox's time begins, in ms since the epoch. */
  start: number;
  /** The build setting `ENV_NAME` that the pages get. */
  env: string;
  /** The folder that holds the website's bundle, or the address of a development server that makes it anew. */
  pages: string;
}

/** One area of the exchange's servers. It adds its requests, rooms and operator's switches. */
export type SandboxFeature = (sandbox: Sandbox) => void;

/** An answer that refuses the request, with the text that the user reads. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly errorCode?: string,
  ) {
    super(message);
  }
}

declare module 'fastify' {
  interface FastifyRequest {
    user?: SandboxUser;
  }
}

/** The user who asks; a stranger is refused. */
export function signedIn(request: FastifyRequest): SandboxUser {
  if (!request.user) throw new Refusal(401, said('Log in first.', 'Hãy đăng nhập trước.'));
  return request.user;
}
