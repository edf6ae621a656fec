/*
 * Opens, reads and ends sessions that are carried in a cookie. Signing in puts the value from the
 * user list into the cookie, and logging out reads it back from the request to end that one
 * session.
 */
import type { SandboxFeature } from './core/sandbox';
import { Refusal, signedIn } from './core/sandbox';

/**
 * The age is in seconds, and 0 makes the browser drop the cookie at once.
 */
const cookie = (value: string, age: number) => `session=${value}; Path=/; HttpOnly; SameSite=Lax; Max-Age=${age}`;
const month = 30 * 24 * 60 * 60;

/** Who is signed in: the session cookie, the user record and the loyalty profile. */
export const session: SandboxFeature = ({ api, users, operator }) => {
  api.get('/api/v1/users/me', async request => signedIn(request).record);
  api.get('/api/v1/loyalties/profile', async () => ({ level: 'bronze', points: 0 }));
  api.post('/api/v1/users/logout', async (request, reply) => {
    // Without a cookie there is no session to end, but the answer still clears the cookie and is
    // true.
    const value = /session=([^;]+)/.exec(request.headers.cookie ?? '')?.[1];
    if (value) users.signOut(value);
    reply.header('set-cookie', cookie('', 0));
    return true;
  });

  /** Opens a session at once, for tests and for a look around. */
  api.get<{ Params: { username: string } }>('/sandbox/sign-in/:username', async ({ params }, reply) => {
    const user = users.byName(params.username);
    if (!user) throw new Refusal(404, `There is no user "${params.username}"`);
    return reply.header('set-cookie', cookie(users.signIn(user), month)).redirect('/');
  });
  operator.add({
    name: 'end-session',
    group: 'Accounts',
    label: 'End every session of a user',
    fields: { username: 'linh' },
    // An unknown name is passed on as id 0.
    run: ({ username }) => users.signOutEverywhere(users.byName(username ?? '')?.id ?? 0),
  });
};
