import { namesOther, type SandboxFeature, signedIn } from '../core/sandbox';
import { endSession, openSession } from './sessions';

/** Who is signed in: the session cookie, the user record and the loyalty profile. */
export const session: SandboxFeature = sandbox => {
  const { api, users, operator } = sandbox;
  api.get('/api/v1/users/me', async request => signedIn(request).record);
  api.get('/api/v1/loyalties/profile', async () => ({ level: 'bronze', points: 0 }));
  api.post('/api/v1/users/logout', async (request, reply) => {
    if (!namesOther(request)) endSession(sandbox, request, reply);
    return true;
  });

  /**
   * Signs this browser in at once and opens `to`, for tests and for a look around. Both faces find the user and the
   * market as if they had been closed while signed in, and load the rest themselves. What they kept of somebody else is
   * gone, as after a logout.
   */
  api.get<{ Params: { username: string }; Querystring: { to?: string } }>(
    '/sandbox/sign-in/:username',
    async (request, reply) => {
      const user = users.named(request.params.username);
      openSession(sandbox, user, request, reply);
      const { username, country_code } = user.record;
      const saved = {
        'persist:user:currentUser': { user: { id: user.id, username }, lastUpdated: 0 },
        'country-code': country_code,
      };
      const to = /^\/(?![/\\])/.test(request.query.to ?? '') ? request.query.to : '/';
      // Inside a script a closing tag would end it, wherever it stands.
      const script = (value: unknown) => JSON.stringify(value).replaceAll('<', '\\u003c');
      return reply.type('text/html').send(`<!doctype html><script>
for (const face of ['', 'phone:']) {
  const ofUser = face + 'persist:user:';
  const last = JSON.parse(localStorage.getItem(ofUser + 'currentUser'))?.user?.id;
  if (last && last !== ${user.id})
    for (const key of Object.keys(localStorage)) if (key.startsWith(ofUser)) localStorage.removeItem(key);
  for (const [key, value] of Object.entries(${script(saved)})) localStorage.setItem(face + key, JSON.stringify(value));
}
location.replace(${script(to)});
</script>`);
    },
  );
  operator.add({
    name: 'end-session',
    group: 'Accounts',
    label: 'End every session of a user',
    fields: { username: 'linh' },
    run: ({ username }) => users.signOutEverywhere(users.named(username).id),
  });
};
