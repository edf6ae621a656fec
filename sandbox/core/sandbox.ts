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
  /** What banks sign their reports with. One is made up where none is given. */
  bankSecret?: string;
  /** The build setting `ENV_NAME` that the pages get. */
  env: string;
  /** The folder that holds the website's bundle, or the address of a development server that makes it anew. */
  pages: string;
}

/**
 * One part of the exchange's servers. It adds its requests, rooms and operator's switches, brings its settings into the
 * server environment (`serverSettings`), and gives the sandbox's people what they have there (`forPeople`).
 */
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
    /** What the asking browser or phone was given at its login. */
    session?: string;
  }
}

/** The user who asks. A stranger is refused, and so is a page that was left open by somebody else. */
export function signedIn(request: FastifyRequest): SandboxUser {
  const { user } = request;
  if (!user) throw new Refusal(401, said('Log in first.', 'Hãy đăng nhập trước.'));
  if (namesOther(request)) {
    const { username } = user.record;
    const text = said(
      `You're now logged in as ${username}, so we didn't do this.`,
      `Bạn hiện đang đăng nhập bằng tài khoản ${username} nên chúng tôi chưa thực hiện thao tác này.`,
    );
    throw new Refusal(409, text, 'other_user');
  }
  return user;
}

/** Commands say whose they are: the session may have become another user's meanwhile. */
export const namesOther = ({ headers, user }: FastifyRequest) =>
  headers['x-user-id'] !== undefined && headers['x-user-id'] !== String(user?.id);
